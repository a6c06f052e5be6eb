// Puts the gallery on top of the root that start-up chose, so that what its blocks open is really
// opened, and a signed-in user sees them as hers.
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {deferScreen} from '../registry/deferScreen';
import {wrapScreen} from '../registry/wrapScreen';

const GALLERY = 'gallery';

// The bundler settles this condition, so a build for a deployment holds no gallery. `npm run dev`
// names its service too.
const loadGallery =
  process.env.EXPO_PUBLIC_API_HOST && !__DEV__
    ? undefined
    : () => import('./Gallery').then(({Gallery}) => Gallery);

export async function openGallery() {
  if (!loadGallery) return;
  const gallery = deferScreen(loadGallery);
  host.registerScreen(GALLERY, () => wrapScreen(gallery, ['application', 'safeArea']));
  await host.push(Storage.currentScreenStackId, {
    kind: 'screen',
    name: GALLERY,
    options: {topBar: {visible: false, height: 0}, bottomTabs: {visible: false, drawBehind: true}},
  });
}
