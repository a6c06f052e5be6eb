import {Linking} from 'react-native';
import {dial} from '../dialler';
import {canOpen, open} from './index';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

it.each([
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'JavaScript:alert(1)//\nhttps://a.vn/x',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/hosts',
  'intent://scan/#Intent;scheme=zxing;end',
  'no address',
])('refuses %j', async address => {
  expect(await canOpen(address)).toBe(false);
  await expect(open(address)).rejects.toThrow();
  expect(openURL).not.toHaveBeenCalled();
});

it('opens other applications, and the dialler with the digits of a phone number', async () => {
  await open('zalo://chat');
  await dial('+84 (09) 123-456;ext=1');
  // A system may read another host in this text.
  await open('https://own.vn\\@evil.example/x');
  expect(openURL.mock.calls.flat()).toEqual([
    'zalo://chat',
    'tel:%2B84091234561',
    'https://own.vn/@evil.example/x',
  ]);
});
