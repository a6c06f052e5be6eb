/*
 * Sends refused and accepted links through followOutsideLink and compares what reaches a spy on
 * Linking.
 */
import {Linking} from 'react-native';
import {followOutsideLink} from './outsideLinks';

it('follows web pages, mail, calls and chats, and no link to another application', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No application'));
  const allowed = ['https://a.vn/x', 'mailto:me@a.vn', 'tel:19000000', 'zalo://chat'];
  const others = ['javascript:alert(1)', 'sms:8888?body=MUA', 'content://contacts', '/x', null];
  for (const link of [...others, ...allowed]) followOutsideLink(link);
  // Flattening joins the arguments of the calls, so an extra, missing or reordered link fails.
  expect(openURL.mock.calls.flat()).toEqual(allowed);
});
