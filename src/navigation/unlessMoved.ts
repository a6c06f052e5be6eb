import {host} from '@/platform/navigation';
import {Screens} from './Screens';

/** Gives the answer, or nothing when the user has gone to another screen meanwhile: it must not move her. */
export async function unlessMoved<Answer>(asked: Promise<Answer>): Promise<Answer | undefined> {
  let hasMoved = false;
  const stop = host.onScreenAppeared(({componentName}) => {
    if (componentName !== Screens.Toast) hasMoved = true;
  });
  try {
    const answer = await asked;
    return hasMoved ? undefined : answer;
  } finally {
    stop();
  }
}
