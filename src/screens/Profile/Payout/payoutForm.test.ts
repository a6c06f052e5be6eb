import {edited, findBanks, prefilled, withBank} from './payoutForm';

const acb = {id: 1, name: 'Ngân hàng Á Châu', shortName: 'ACB'};
const bac = {id: 2, name: 'Ngân hàng Bac A', shortName: 'BAC'};
const saved = {bankId: 1, accountNumber: '123', accountName: 'HA', branch: 'Huế'};

it.each([
  ['accountName', 'THU HA', false],
  ['accountNumber', '  ', true],
  ['branch', 'Vinh', true],
] as const)('after an edit of %s to "%s", disabled is %s', (field, text, disabled) => {
  expect(edited(prefilled([acb], saved), field, text).disabled).toBe(disabled);
});

it('cannot save the details of a bank that is no longer listed', () => {
  const form = edited(prefilled([bac], saved), 'accountName', 'THU HA');
  expect(form).toMatchObject({bank: undefined, accountNumber: '123', disabled: true});
  expect(withBank(form, bac, saved)).toMatchObject({accountNumber: '', branch: ''});
});

it('finds banks by their name before those found by their short name, each once', () => {
  expect(findBanks([acb, bac], 'AC')).toEqual([bac, acb]);
});
