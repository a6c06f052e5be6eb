// A phone that starts without a connection, and gets one.
import {screen} from '@testing-library/react-native/pure';
import {connect} from './standIns/network';
import {launch, rememberKnownAccount} from './support/application';
import {letPass, until} from './support/clock';
import {outside} from './support/outside';

const failures = () => screen.queryAllByText('Thử lại');
const posts = () => screen.queryAllByLabelText(/^Thích/, {includeHiddenElements: true});

it('says at once that nothing can be read, and reads it once when the connection returns', async () => {
  connect(false);
  await rememberKnownAccount();
  await launch();
  expect(failures()).not.toEqual([]);

  const send = jest.spyOn(outside, 'fetch');
  connect(true);
  await until(() => expect(posts()).not.toEqual([]));
  await letPass(3000);
  expect(failures()).toEqual([]);
  const reads = send.mock.calls.map(([url]) => url);
  expect(reads).toEqual([...new Set(reads)]);
});
