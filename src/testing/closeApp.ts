import {FastStorage} from '@/session/FastStorage';
import {userLeft} from '@/session/owner';

/** As when a phone closes the application: what was under way ends, and only the device remembers. */
export function closeApp() {
  const kept = FastStorage.getAllKeys().map(key => [key, FastStorage.getString(key)] as const);
  userLeft();
  for (const [key, text] of kept) if (text !== undefined) FastStorage.set(key, text);
}
