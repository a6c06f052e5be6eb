import {reloadAppAsync} from 'expo';

export const restartApp = (): void => void reloadAppAsync();

/** A phone has all of its code at hand. */
export const restartIfOutdated = async (): Promise<void> => {};
