import {render, screen} from '@testing-library/react-native';
import {openBrowserAsync} from 'expo-web-browser';
import {openAttachedPage} from '@/navigation/routing/open';
import {host} from '@/platform/navigation';
import {settings} from '@/platform/settings';
import {WebView} from '@/platform/webView';

jest.mock('expo-web-browser', () => ({openBrowserAsync: jest.fn(async () => ({}))}));

it('loads the very address that was judged, though a system may read another host in the text', () => {
  render(<WebView uri={'https://own.vn\\@evil.example/x'} title="Trang" />);
  expect(screen.getByLabelText('Trang').props.newSource).toMatchObject({
    uri: 'https://own.vn/@evil.example/x',
  });
});

it('keeps a foreign page that a user attached out of the web view, which would let it listen', () => {
  const push = jest.spyOn(host, 'push').mockResolvedValue('');
  openAttachedPage('https://foreign.example/x');
  expect(openBrowserAsync).toHaveBeenCalledWith('https://foreign.example/x');
  expect(push).not.toHaveBeenCalled();

  openAttachedPage(`${settings.mainWebSite}/x`);
  expect(openBrowserAsync).toHaveBeenCalledTimes(1);
  expect(push).toHaveBeenCalledTimes(1);
});
