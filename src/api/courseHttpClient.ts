// The client of course calls, with paths relative to the API base. Every failure rejects with
// {message, data, status}.
import axios, {type AxiosError} from 'axios';
import {authorizationFor} from './authorization';
import {axiosDefaults} from './axiosDefaults';
import {API_BASE, APP_ID, apiConfig} from './config';

type Failure = {message: string; data?: unknown; status?: number};

/** What a caller learns of a failed request. */
export const handleError = ({message, data, status}: Failure): Promise<never> =>
  Promise.reject({message, data, status});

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

courseHttpClient.interceptors.response.use(undefined, ({message, response}: AxiosError) =>
  handleError({message, data: response?.data, status: response?.status}),
);

export default courseHttpClient;
