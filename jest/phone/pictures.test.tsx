import '@/platform/connection';
import {act, render} from '@testing-library/react-native';
import * as library from 'expo-image-picker';
import {Platform} from 'react-native';
import {Picture} from '@/components/images/Picture';
import {pickPhoto} from '@/platform/photoPicker';
import {connect} from './standIns/network';
import {letPass} from './support/clock';

it('loads a picture that has failed once more when the line is back', async () => {
  const on = {onError: jest.fn(), onLoadEnd: jest.fn()};
  connect(false);
  render(<Picture source={{uri: 'https://vemalo.vn/baby.webp'}} {...on} />);
  await act(() => letPass(100));
  expect(on.onError).toHaveBeenCalledTimes(1);

  on.onLoadEnd.mockClear();
  act(() => connect(true));
  await act(() => letPass(100));
  expect(on.onLoadEnd).toHaveBeenCalled();
  expect(on.onError).toHaveBeenCalledTimes(1);
});

it('covers the screen while an iPhone still fetches the chosen photo from iCloud', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // The library has closed by then.
  jest.spyOn(library, 'launchImageLibraryAsync').mockReturnValue(new Promise(() => {}));
  const cover = jest.fn();
  pickPhoto(cover);
  await letPass(100);
  expect(cover).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
