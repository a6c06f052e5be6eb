// The sign-in of a guest, or of someone whose last one has ended. It lies over her screens, so that she
// finds them, and what she typed there, as they were.
import {APP_STACK_ID} from '@/config/constants/navigation';
import {showAlert} from '@/platform/alert';
import {host} from '@/platform/navigation';
import {onSignInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {layoutAuthenticate} from './layouts';
import {Screens} from './Screens';

/** Whose screens lie below the sign-in, and on which stack she was. A guest has no id. */
let interrupted: {userId?: number; stackId: string} | undefined;

export function signInAgain() {
  if (interrupted) return;
  interrupted = {userId: Storage.user?.id, stackId: Storage.currentScreenStackId};
  Storage.currentScreenStackId = APP_STACK_ID.login;
  host.showModal(layoutAuthenticate).catch(() => {});
}

/** For whoever closes the sign-in: what opens next goes to the stack below it. */
export function leaveSignIn() {
  if (interrupted) Storage.currentScreenStackId = interrupted.stackId;
  interrupted = undefined;
}

/** Leads her back to where she was. Returns false when nothing of hers lies below the sign-in. */
export async function returnFromSignIn(): Promise<boolean> {
  if (interrupted?.userId && interrupted.userId !== Storage.user?.id) interrupted = undefined;
  if (!interrupted) return false;
  return host.dismissModal(APP_STACK_ID.login).then(
    () => true,
    () => false,
  );
}

/** Says when a sign-in has ended, and offers the next one. Installed once at start-up. */
export function followSignIn() {
  host.onModalDismissed(({componentName}) => {
    if (componentName === Screens.LogIn) leaveSignIn();
  });
  onSignInEnded(() =>
    showAlert({
      title: 'Phiên đăng nhập đã hết hạn',
      message: 'Vui lòng đăng nhập để tiếp tục',
      buttons: [
        {text: 'Để sau', style: 'cancel'},
        {text: 'Đăng nhập', onPress: signInAgain},
      ],
    }),
  );
}
