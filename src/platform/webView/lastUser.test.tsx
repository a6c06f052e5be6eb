/*
 * Renders a page while the session counts as the last user's, in an environment whose frames lack
 * `credentialless`, and expects one refusal that also ends the load.
 */
import {render, waitFor} from '@testing-library/react';
import {WebView} from './index.web';

jest.mock('./webSession.web', () => ({isLeftSignedIn: async () => true}));

it('ends its load when the page would open as someone who has signed out', async () => {
  const [onLoadFailed, onLoadEnd] = [jest.fn(), jest.fn()];
  render(<WebView uri="https://a.vn/x" onLoadFailed={onLoadFailed} onLoadEnd={onLoadEnd} />);
  await waitFor(() => expect(onLoadEnd).toHaveBeenCalledTimes(1));
  expect(onLoadFailed).toHaveBeenCalledWith('lastUser');
});
