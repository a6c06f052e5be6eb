// A page can't turn the window. Instead, the whole application lies on its side in it.
import type {Orientation, OrientationService} from './types';

export type {Orientation} from './types';

const listeners = new Set<(orientation: Orientation) => void>();

const onItsSide = {
  position: 'absolute',
  top: '0',
  left: '100vw',
  width: '100vh',
  height: '100vw',
  transform: 'rotate(90deg)',
  transformOrigin: 'top left',
};
const upright = Object.fromEntries(Object.keys(onItsSide).map(name => [name, '']));

let wanted: Orientation = 'PORTRAIT';

/** Once the user turns the phone too, the window itself is in landscape. */
function lay() {
  const isTurned = wanted === 'LANDSCAPE-LEFT' && innerWidth < innerHeight;
  Object.assign(document.getElementById('root')?.style ?? {}, isTurned ? onItsSide : upright);
}
window.addEventListener('resize', lay);

function turn(orientation: Orientation) {
  if (orientation === wanted) return;
  wanted = orientation;
  lay();
  for (const listener of [...listeners]) listener(orientation);
}

export const orientation: OrientationService = {
  lockToPortrait: () => turn('PORTRAIT'),
  lockToLandscapeLeft: () => turn('LANDSCAPE-LEFT'),
  onTurned(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
