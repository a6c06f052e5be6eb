import {Navigation} from './Navigation';

/** Takes the screen off its stack. Nothing happens when it can't go, or has gone already. */
export const popScreen = (componentId: string) => Navigation.pop(componentId).catch(() => {});
