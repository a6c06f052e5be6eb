// Accounts of other services that sign a person in.

export type Provider = 'google' | 'facebook' | 'apple';

/** What the person shares with the application. */
export type ConsentedAccount = {
  id: string;
  name: string;
  mail: string;
  avatar: string;
  accessToken: string;
};

/** Resolves with nothing when the person declines. Rejects with a `ProviderError`. */
export type AskConsent = (
  provider: Provider,
  query?: Record<string, string>,
) => Promise<ConsentedAccount | undefined>;

export class ProviderError extends Error {
  constructor(readonly code: string) {
    super(`Sign-in failed: ${code}`);
  }
}

type AppleIdentity = {
  identityToken: string | null;
  /** Apple's identifier of the person. */
  user: string;
  email: string | null;
  fullName: {givenName: string | null; familyName: string | null} | null;
};

export type AppleSignIn = {
  isSupported(): Promise<boolean>;
  /** Rejects with an error that has a `code`, also when the person cancels. */
  signIn(): Promise<AppleIdentity>;
  /** Asks the person again, and resolves with a fresh authorisation code. It rejects as `signIn`. */
  refreshAuthorization(): Promise<string | null>;
};
