import axios, {type AxiosError, type AxiosRequestConfig} from 'axios';
import {untilUserLeaves} from '@/session/owner';
import {withoutHoles} from '@/utils/withoutHoles';
import {checkSignIn} from './checkSignIn';

/**
 * What both axios clients have in common. An answer comes only to the user who asked, and with whole
 * lists.
 */
export const axiosDefaults: AxiosRequestConfig = {
  adapter(config) {
    const send = axios.getAdapter(axios.defaults.adapter ?? 'xhr', config);
    const answer = untilUserLeaves(send(config));
    answer.catch((failure?: AxiosError) =>
      checkSignIn({status: failure?.response?.status, authorization: config.headers.Authorization}),
    );
    return answer;
  },
  transformResponse: [axios.defaults.transformResponse ?? [], withoutHoles].flat(),
  // The service knows a user by a header, not by a cookie. Looking for the cookie that would guard
  // against forged requests holds every request up until the next frame.
  withXSRFToken: false,
};
