import axios, {type AxiosRequestConfig} from 'axios';
import {untilUserLeaves} from '@/session/owner';
import {withoutHoles} from '@/utils/withoutHoles';

/**
 * What both axios clients have in common. An answer comes only to the user who asked, and with whole
 * lists.
 */
export const axiosDefaults: AxiosRequestConfig = {
  adapter: config =>
    untilUserLeaves(axios.getAdapter(axios.defaults.adapter ?? 'xhr', config)(config)),
  transformResponse: [axios.defaults.transformResponse ?? [], withoutHoles].flat(),
  // The service knows a user by a header, not by a cookie. Looking for the cookie that would guard
  // against forged requests holds every request up until the next frame.
  withXSRFToken: false,
};
