// The client of course calls, with paths relative to the API base. Every failure rejects with
// {message, data, status}; an expired sign-in also shows an alert.
import axios, {type AxiosError} from 'axios';
import {showAlert} from '@/platform/alert';
import {authorizationFor} from './authorization';
import {axiosDefaults} from './axiosDefaults';
import {API_BASE, APP_ID, apiConfig} from './config';

type Failure = {message: string; data?: unknown; status?: number; apiName?: string};

/** Signing in with a wrong password gives 401 too, which is no expired session. */
const PATHS_WITHOUT_SESSION = ['accounts'];

let isExpiryShown = false;

export function handleError({message, data, status, apiName = ''}: Failure): Promise<never> {
  const needsSession = !PATHS_WITHOUT_SESSION.some(path => apiName.includes(path));
  if (status === 401 && needsSession && !isExpiryShown) {
    isExpiryShown = true;
    const onPress = () => {
      isExpiryShown = false;
    };
    showAlert({message: 'Login session expired', buttons: [{text: 'Ok', onPress}]});
  }
  return Promise.reject({message, data, status});
}

const courseHttpClient = axios.create({
  ...axiosDefaults,
  baseURL: API_BASE,
  headers: {Accept: apiConfig.contentType, 'Content-Type': apiConfig.contentType},
  timeout: 30000,
});

courseHttpClient.interceptors.request.use(config => {
  config.headers.set(authorizationFor(courseHttpClient.getUri(config), API_BASE));
  config.params = {appId: APP_ID, version: apiConfig.version, ...config.params};
  return config;
});

courseHttpClient.interceptors.response.use(undefined, ({message, response, config}: AxiosError) =>
  handleError({message, data: response?.data, status: response?.status, apiName: config?.url}),
);

export default courseHttpClient;
