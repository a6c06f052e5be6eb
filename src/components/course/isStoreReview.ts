import {Storage} from '@/session/Storage';

/** While the application's store reviews this version, courses are sold through the shop alone. */
export const isStoreReview = () =>
  Boolean(Storage.configInterviewVersion) &&
  Storage.configInterviewVersion === Storage.deviceInfo.version;
