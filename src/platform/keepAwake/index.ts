// Keeps the screen from turning itself off. The library is loaded at the first use.
const TAG = 'upload';

let latest: Promise<unknown> = Promise.resolve();

/** Each call waits for the one before it, so the last one holds. */
export function keepAwake(isOn: boolean): void {
  latest = latest
    .then(() => import('expo-keep-awake'))
    .then(({activateKeepAwakeAsync, deactivateKeepAwake}) =>
      isOn ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG),
    )
    .catch(() => {});
}
