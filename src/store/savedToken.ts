// On a phone the access token rests in the system's secure store, never in the saved slices.
// A browser has no such store; there the saved slice keeps it.
import {secureStore} from '@/platform/secureStore';
import type {AppState} from './app/slice';

const TOKEN_KEY = 'accessToken';

/** The slice as it may be saved; its token goes to the secure store. */
export async function stowToken(app: AppState): Promise<AppState> {
  if (!secureStore.isAvailable) return app;
  const {accessToken} = app;
  await (accessToken ? secureStore.set(TOKEN_KEY, accessToken) : secureStore.delete(TOKEN_KEY));
  return {...app, accessToken: ''};
}

/**
 * The saved slice with its token. A copy saved by an older version still holds the token, which
 * then has to move. A sign-in whose token is lost is no sign-in.
 */
export async function putTokenBack(saved: unknown): Promise<{app: unknown; isMoved: boolean}> {
  const app = saved as Partial<AppState> | undefined;
  if (!secureStore.isAvailable || !app?.isLogin) return {app, isMoved: false};
  if (app.accessToken) return {app, isMoved: true};
  const accessToken = await secureStore.get(TOKEN_KEY).catch(() => null);
  return {app: accessToken ? {...app, accessToken} : undefined, isMoved: false};
}
