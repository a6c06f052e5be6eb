import {host} from '@/platform/navigation';
import {Screens} from './Screens';
import {cameByItself} from './showWhenFree';

/** Calls back whenever the user comes to another screen. What opens by itself doesn't count. */
export const onMoved = (listener: () => void) =>
  host.onScreenAppeared(({componentName}) => {
    if (componentName !== Screens.Toast && !cameByItself(componentName)) listener();
  });

/** Gives the answer, or nothing when the user has gone to another screen meanwhile: it must not move her. */
export async function unlessMoved<Answer>(asked: Promise<Answer>): Promise<Answer | undefined> {
  let hasMoved = false;
  const stop = onMoved(() => {
    hasMoved = true;
  });
  try {
    const answer = await asked;
    return hasMoved ? undefined : answer;
  } finally {
    stop();
  }
}
