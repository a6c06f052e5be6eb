// Over-the-air updates. The updater is part of a build only where its deployment uses one.
import {requireOptionalNativeModule} from 'expo';

type Updater = {isEmbeddedLaunch?: boolean; updateId?: string | null};

/** The update that is running; nothing while the application runs its built-in bundle. */
export function runningUpdate(): {label: string} | undefined {
  const {isEmbeddedLaunch, updateId} = requireOptionalNativeModule<Updater>('ExpoUpdates') ?? {};
  return updateId && !isEmbeddedLaunch ? {label: updateId.slice(0, 8)} : undefined;
}
