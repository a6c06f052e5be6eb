import {host} from '@/platform/navigation';
import {type ScreenId, Screens} from './Screens';
import {cameByItself} from './showWhenFree';

/** Calls back whenever the user comes to another screen. What opens by itself doesn't count. */
export const onMoved = (listener: (screenId: string) => void) =>
  host.onScreenAppeared(({componentName}) => {
    if (componentName !== Screens.Toast && !cameByItself(componentName)) listener(componentName);
  });

/**
 * Gives the answer, or nothing when the user has gone to another screen meanwhile: it must not move
 * her. `cover` is the screen under which she waits for it.
 */
export async function unlessMoved<Answer>(
  asked: Promise<Answer>,
  cover?: ScreenId,
): Promise<Answer | undefined> {
  let hasMoved = false;
  const stop = onMoved(screenId => {
    if (screenId !== cover) hasMoved = true;
  });
  try {
    const answer = await asked;
    return hasMoved ? undefined : answer;
  } finally {
    stop();
  }
}
