// The session: who is signed in, and the ways in and out.
export {refreshFCMToken} from '@/api/pushToken';
export {purgeUserAssistant, updateUserAssistant} from '../family/actions';
export * from './actions';
export {logOut} from './logOut';
