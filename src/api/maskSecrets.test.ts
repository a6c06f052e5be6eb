/*
 * Checks that `maskSecrets` hides secret and bank fields both in a record and in the JSON text of
 * one.
 */
import {maskSecrets} from './maskSecrets';

it.each([
  {passwordCurrent: 'hidden', password: 'hidden', passwordConfirm: 'hidden'},
  {appleAuthorizationCode: 'hidden'},
  {bankId: 'hidden', accountNumber: 'hidden', accountName: 'hidden', branch: 'hidden'},
])('leaves nothing of %j, as a record or as a text', body => {
  expect(JSON.stringify([body, JSON.stringify(body)].map(maskSecrets))).not.toContain('hidden');
});
