/*
 * Signs in through the consent page and remembers one identity in the module, from which the later
 * calls answer without asking the person again. `configure` has to come before `signIn`, which
 * reads the client id and the access type when it opens the page. Cancelled, overlapping and
 * missing sign-ins reject with the codes of `GOOGLE_FAILURE`.
 */
import {askConsent} from './askConsent';
import {ProviderError} from './types';

/** The codes of failures that callers tell apart. */
export const GOOGLE_FAILURE = {
  cancelled: 'SIGN_IN_CANCELLED',
  inProgress: 'IN_PROGRESS',
  noPlayServices: 'PLAY_SERVICES_NOT_AVAILABLE',
  signInRequired: 'SIGN_IN_REQUIRED',
} as const;

export type GoogleIdentity = {
  user: {id: string; name: string; email: string; photo: string};
  idToken: string;
};

type Configuration = {webClientId: string; offlineAccess: boolean};

let configuration: Configuration = {webClientId: '', offlineAccess: false};
let current: GoogleIdentity | undefined;
let isAsking = false;

function requireUser(): GoogleIdentity {
  if (!current) throw new ProviderError(GOOGLE_FAILURE.signInRequired);
  return current;
}

export const google = {
  configure(next: Configuration) {
    configuration = next;
  },

  /** The consent page needs none of the system's services. */
  async hasPlayServices(): Promise<boolean> {
    return true;
  },

  async signIn(): Promise<GoogleIdentity> {
    // Stands before the `try`, so a refused second call doesn't reset the flag while the first is
    // still asking.
    if (isAsking) throw new ProviderError(GOOGLE_FAILURE.inProgress);
    isAsking = true;
    try {
      const account = await askConsent('google', {
        client_id: configuration.webClientId,
        access_type: configuration.offlineAccess ? 'offline' : 'online',
      });
      // Thrown before `current` is assigned: declining leaves an earlier identity in place.
      if (!account) throw new ProviderError(GOOGLE_FAILURE.cancelled);
      const {id, name, mail, avatar, accessToken} = account;
      current = {user: {id, name, email: mail, photo: avatar}, idToken: accessToken};
      return current;
    } finally {
      isAsking = false;
    }
  },

  signInSilently: async (): Promise<GoogleIdentity> => requireUser(),
  isSignedIn: async (): Promise<boolean> => Boolean(current),

  /** Withdraws the person's consent; a signed-in user must be there. */
  async revokeAccess(): Promise<void> {
    requireUser();
    current = undefined;
  },

  // Unlike `revokeAccess`, this succeeds also when nobody is signed in.
  async signOut(): Promise<void> {
    current = undefined;
  },
};
