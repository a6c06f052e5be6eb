import '@/platform/connection';
import {act, render} from '@testing-library/react-native';
import {Picture} from '@/components/images/Picture';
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
