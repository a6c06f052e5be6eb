// Lets the user take a photo, or choose photos or a video of her own.
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerControllerQualityType,
} from 'expo-image-picker';
import {hasChosen} from './hasChosen';

export type PickedPhoto = {uri: string; width: number; height: number};

export type PickedMedia = PickedPhoto & {
  /** The MIME type. */
  type: string;
  fileName?: string;
  duration?: number;
};

export type MediaSource = 'camera' | 'photo' | 'video';

/** No items and no error: the user has cancelled. */
export type MediaPick = {
  items: PickedMedia[];
  /** The code is "camera_unavailable", "permission", or one of the system's own. */
  error?: {code: string; message?: string};
};

/** Sides longer than this only cost the user time and traffic. */
const LONGEST_SIDE = 1280;

/** A browser's address of a file leaves out its name, by which uploads know its type. */
const withName = (uri: string, name: string) => (uri.startsWith('blob:') ? `${uri}#/${name}` : uri);

function launch(source: MediaSource, limit: number) {
  if (source === 'camera') {
    return launchCameraAsync({mediaTypes: ['images'], quality: 1, cameraType: CameraType.front});
  }
  return launchImageLibraryAsync(
    source === 'video'
      ? {
          mediaTypes: ['videos'],
          videoQuality: UIImagePickerControllerQualityType.Medium,
          shouldDownloadFromNetwork: true, // an iPhone keeps older ones only in iCloud
        }
      : {
          mediaTypes: ['images'],
          quality: 1,
          allowsMultipleSelection: limit > 1,
          selectionLimit: limit,
          orderedSelection: true,
        },
  );
}

/** A browser lets the user choose any file, and any number of them. */
const fits = (source: MediaSource, {type, uri, width, height}: ImagePickerAsset) =>
  source === 'video' ? type === 'video' : type !== 'video' && uri && width && height;

async function mediaOf(asset: ImagePickerAsset): Promise<PickedMedia> {
  const {uri, width, height, mimeType} = asset;
  const fileName = asset.fileName ?? undefined;
  if (asset.type === 'video') {
    const duration = asset.duration ?? undefined;
    return {uri, width, height, fileName, duration, type: mimeType ?? 'video/mp4'};
  }
  const isLarge = Math.max(width, height) > LONGEST_SIDE;
  if (mimeType === 'image/gif' && !isLarge) {
    return {uri: withName(uri, 'photo.gif'), width, height, fileName, type: mimeType};
  }
  // These may have no ground, which would turn black in a JPEG.
  const format = /png|webp/.test(mimeType ?? '') && !isLarge ? SaveFormat.PNG : SaveFormat.JPEG;
  const photo = await redraw(asset, isLarge, format);
  const name = `photo.${format}`;
  return {...photo, uri: withName(photo.uri, name), fileName, type: `image/${format}`};
}

function codeOf(systemCode: string) {
  if (/PERMISSION/.test(systemCode)) return 'permission';
  return /CAMERA_UNAVAILABLE|MISSING_ACTIVITY/.test(systemCode) ? 'camera_unavailable' : systemCode;
}

function errorOf(failure: unknown) {
  const {code = 'others', message} = Object(failure);
  return {code: codeOf(String(code)), message};
}

/** Opens the camera or the library for at most `limit` items. It never rejects. */
export async function pickMedia(source: MediaSource, limit = 1): Promise<MediaPick> {
  const pick: MediaPick = {items: []};
  try {
    const {assets} = await launch(source, limit);
    // One at a time: a cheap phone has no memory for six large photos at once.
    for (const asset of (assets ?? []).filter(asset => fits(source, asset)).slice(0, limit)) {
      try {
        pick.items.push(await mediaOf(asset));
      } catch (failure) {
        pick.error = errorOf(failure); // the others are hers all the same
      }
    }
  } catch (failure) {
    pick.error = errorOf(failure);
  }
  return pick;
}

/**
 * Nothing when she chose none, or one that can't be read. `cover` runs all that follows her choice, which
 * takes seconds on a slow phone.
 */
export async function pickPhoto(
  cover: <Result>(reading: () => Promise<Result>) => Promise<Result>,
): Promise<PickedPhoto | undefined> {
  try {
    const launching = launch('photo', 1);
    if (!(await hasChosen(launching))) return undefined;
    return await cover(async () => {
      const photo = (await launching).assets?.find(asset => fits('photo', asset));
      if (!photo) return undefined;
      const {uri, width, height} = await mediaOf(photo);
      return {uri, width, height};
    });
  } catch {
    return undefined;
  }
}

/** What is drawn anew no longer tells where it was taken. */
async function redraw({uri, width, height}: PickedPhoto, isLarge: boolean, format: SaveFormat) {
  const drawing = ImageManipulator.manipulate(uri);
  if (isLarge) drawing.resize(width > height ? {width: LONGEST_SIDE} : {height: LONGEST_SIDE});
  const picture = await drawing.renderAsync();
  const photo = await picture.saveAsync({format, compress: 0.9});
  // Each of them holds a whole photo in memory, and would until the next tidying up.
  drawing.release();
  picture.release();
  return photo;
}
