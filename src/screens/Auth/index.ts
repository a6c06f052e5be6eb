// Signing in. All of its screens come in one piece: once the first one is there, the others open at
// once, also over a lost connection.
export {Login} from './Login/Login';
export {ModalLoginSuccess} from './ModalLoginSuccess';
export {OtpAndPassword} from './OtpAndPassword/OtpAndPassword';
export {PopUpAlertLoginFail} from './PopUpAlertLoginFail';
