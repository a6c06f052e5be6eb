import axios, {type AxiosRequestConfig} from 'axios';
import {untilUserLeaves} from '@/session/owner';
import {withoutHoles} from '@/utils/withoutHoles';

/** How both axios clients take an answer: only for the user who asked, and with whole lists. */
export const receiving: AxiosRequestConfig = {
  adapter: config =>
    untilUserLeaves(axios.getAdapter(axios.defaults.adapter ?? 'xhr', config)(config)),
  transformResponse: [axios.defaults.transformResponse ?? [], withoutHoles].flat(),
};
