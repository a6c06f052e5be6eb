// Lets the user choose a photo of her own.
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchImageLibraryAsync} from 'expo-image-picker';

export type PickedPhoto = {uri: string; width: number; height: number};

/** Sides longer than this only cost the user time and traffic. */
const LONGEST_SIDE = 1280;

/** A browser's address of a picked file leaves out its name, by which uploads know its type. */
const withName = (uri: string, name?: string | null) =>
  uri.startsWith('blob:') && name ? `${uri}#/${encodeURIComponent(name)}` : uri;

/** Nothing when she chose none, or one that can't be read. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  try {
    const {assets} = await launchImageLibraryAsync({mediaTypes: ['images'], quality: 1});
    const photo = assets?.[0];
    // A browser lets the user choose any file.
    if (photo?.type === 'video' || !photo?.uri || !photo.width || !photo.height) return undefined;
    const {width, height} = photo;
    return Math.max(width, height) > LONGEST_SIDE
      ? await shrink(photo)
      : {uri: withName(photo.uri, photo.fileName), width, height};
  } catch {
    return undefined;
  }
}

async function shrink({uri, width, height}: PickedPhoto): Promise<PickedPhoto> {
  const side = width > height ? {width: LONGEST_SIDE} : {height: LONGEST_SIDE};
  const smaller = await ImageManipulator.manipulate(uri).resize(side).renderAsync();
  return smaller.saveAsync({format: SaveFormat.JPEG, compress: 0.9});
}
