/*
 * Runs `pickMedia` and `pickPhoto` against a mocked library and a mocked drawing tool. `choose`
 * sets both mocks for one asset, and a test that needs more replaces them afterwards. The drawings
 * count themselves in `held`, which shows whether the picker has released them.
 */
import {fireEvent} from '@testing-library/react';
import {ImageManipulator} from 'expo-image-manipulator';
import {launchImageLibraryAsync} from 'expo-image-picker';
import {pickMedia, pickPhoto} from '.';

// The empty object is enough for a video: its quality is read as undefined instead of throwing.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerControllerQualityType: {},
}));
// The values matter, since the picker builds the file name and the MIME type from them.
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {manipulate: jest.fn()},
  SaveFormat: {JPEG: 'jpeg', PNG: 'png'},
}));

const photo = {uri: 'blob:a', type: 'image', width: 640, height: 360, fileName: 'Mẹ.heic'} as const;

/** How many whole photos the phone holds in memory. */
let held = 0;
/**
 * One drawn photo counts twice, for the drawing and for the rendered picture, so both must be
 * released to reach 0 again.
 */
const hold = () => {
  held += 1;
  const release = () => {
    held -= 1;
  };
  return {release};
};

/** Draws as the library does, in sizes only. */
function draw() {
  // The size starts here whatever the asset says. For the photo of 4000 by 2250 the picker asks
  // for `{width: 1280}`, so the width becomes 1280 while the height stays 360; the tests compare
  // the width alone.
  const size = {width: 640, height: 360};
  const drawing = {
    ...hold(),
    resize: (side: Partial<typeof size>) => Object.assign(size, side),
    renderAsync: async () => ({
      ...hold(),
      saveAsync: async () => ({uri: 'blob:new', ...size}),
    }),
  };
  return drawing as unknown as ReturnType<typeof ImageManipulator.manipulate>;
}

function choose(asset: object) {
  jest.mocked(ImageManipulator.manipulate).mockImplementation(draw);
  const assets = [{...photo, ...asset}];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets});
}

// Only the small GIF keeps its address "blob:a", because it is handed out without being drawn.
it.each([
  ['a small one', {mimeType: 'image/heic'}, 'blob:new#/photo.jpeg', 'image/jpeg', 640],
  ['a large one', {width: 4000, height: 2250}, 'blob:new#/photo.jpeg', 'image/jpeg', 1280],
  ['a small cut-out', {mimeType: 'image/png'}, 'blob:new#/photo.png', 'image/png', 640],
  ['what moves', {mimeType: 'image/gif'}, 'blob:a#/photo.gif', 'image/gif', 640],
])('hands out a photo drawn anew, never enlarged: %s', async (_photo, asset, uri, type, width) => {
  choose(asset);
  expect((await pickMedia('photo')).items).toEqual([expect.objectContaining({uri, type, width})]);
  expect(held).toBe(0);
});

it('hands out the others beside a photo that cannot be read', async () => {
  choose({});
  // This holds for the first photo only; the second falls back to `draw` from `choose`.
  jest.mocked(ImageManipulator.manipulate).mockImplementationOnce(() => {
    throw new Error('Loading bitmap failed');
  });
  const assets = [photo, photo];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets});
  const {items, error} = await pickMedia('photo', 2);
  expect([items.length, error?.message]).toEqual([1, 'Loading bitmap failed']);
});

// The mocked library fails unless the option is set, and `pickMedia` would turn that failure into
// an error without items.
it('picks a video that lies in iCloud, which an iPhone fetches only if it may', async () => {
  const video = {...photo, type: 'video'} as const;
  jest.mocked(launchImageLibraryAsync).mockImplementation(async options => {
    if (!options?.shouldDownloadFromNetwork) throw new Error('PHPhotosErrorDomain error 3164');
    return {canceled: false, assets: [video]};
  });
  expect(await pickMedia('video')).toMatchObject({items: [{uri: 'blob:a'}]});
});

it.each([
  ['a video', {type: 'video'}],
  ['a file that is no photo inside', {width: 0, height: 0}],
])('takes %s for no photo', async (_choice, asset) => {
  choose(asset);
  expect(await pickPhoto(reading => reading())).toBeUndefined();
});

it('covers all that follows her choice, also while the library still looks at the photo', async () => {
  choose({});
  const field = Object.assign(document.createElement('input'), {type: 'file'});
  document.body.append(field);
  // The library never answers here, so only the field's change event can tell of a choice.
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(() => {}));
  const cover = jest.fn();
  const picking = pickPhoto(cover);
  // No file is in the field yet, so this change must not count as a choice.
  fireEvent.change(field);
  // Lets waiting promises run first, or a cover called too early would go unnoticed.
  await new Promise(resolve => setTimeout(resolve));
  expect(cover).not.toHaveBeenCalled();
  fireEvent.change(field, {target: {files: [new File([], 'be.jpg')]}});
  // This settles although the library doesn't, because the mocked cover never calls the reading it
  // is given.
  await picking;
  expect(cover).toHaveBeenCalledTimes(1);
});
