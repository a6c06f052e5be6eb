import {launchImageLibraryAsync} from 'expo-image-picker';
import {pickPhoto} from '.';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));
jest.mock('expo-image-manipulator', () => ({}));

const photo = {uri: 'blob:a', type: 'image', width: 640, height: 360, fileName: 'Mẹ.png'} as const;

it.each([
  ['a photo', photo, {uri: 'blob:a#/M%E1%BA%B9.png', width: 640, height: 360}],
  ['a video', {...photo, type: 'video'} as const, undefined],
  ['a file that is no photo inside', {...photo, width: 0, height: 0}, undefined],
])('answers the choice of %s', async (_choice, asset, expected) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets: [asset]});
  expect(await pickPhoto()).toEqual(expected);
});
