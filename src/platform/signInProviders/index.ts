export {apple} from './apple';
export {facebook} from './facebook';
export {GOOGLE_FAILURE, type GoogleIdentity, google} from './google';
