// Signing in and out with a Google account.
import {showAlert} from '@/platform/alert';
import {settings} from '@/platform/settings';
import {GOOGLE_FAILURE, type GoogleIdentity, google} from '@/platform/signInProviders';

/** Reports no failure: for the end of a session, which goes on whatever Google says. */
export class Google {
  constructor() {
    this.configureGoogleSignIn();
  }

  configureGoogleSignIn() {
    google.configure({webClientId: settings.googleWebClientId, offlineAccess: false});
  }

  async signIn(): Promise<GoogleIdentity | undefined> {
    try {
      await google.hasPlayServices();
      return await google.signIn();
    } catch (error) {
      this.onSignInFailed((error as {code?: string}).code);
    }
  }

  async signOut(): Promise<void> {
    // Without a signed-in user there is no access to revoke; a remembered account still has to go.
    await google.revokeAccess().catch(() => {});
    await google.signOut().catch(() => {});
  }

  isSignedIn(): Promise<boolean> {
    return google.isSignedIn().catch(() => false);
  }

  getCurrentUser(): Promise<GoogleIdentity | false> {
    return google.signInSilently().catch(() => false as const);
  }

  protected onSignInFailed(_code?: string) {}
}

const ALERTS: Record<string, string> = {
  [GOOGLE_FAILURE.cancelled]: 'cancelled',
  [GOOGLE_FAILURE.inProgress]: 'in progress',
  [GOOGLE_FAILURE.noPlayServices]: 'play services not available or outdated',
};

/** Says why a sign-in failed, and signs out only who is signed in. */
export class GoogleWithAlerts extends Google {
  override async signOut() {
    if (await this.isSignedIn()) await super.signOut();
  }

  protected override onSignInFailed(code = '') {
    showAlert({title: ALERTS[code] ?? 'Something went wrong'});
  }
}
