// The rules of the form for bank details, and of the search among the banks.
import type {BankRecord, PayoutBankDetails} from '@/api/profiles/records';
import {readerFor} from '@/utils/texts';

type Texts = Omit<PayoutBankDetails, 'bankId'>;

/** Only an edit of the number or of the holder's name makes the form ready for saving. */
export type PayoutForm = Texts & {bank?: BankRecord; disabled: boolean};

const withTexts = (bank?: BankRecord, texts?: Partial<Texts>): PayoutForm => ({
  bank,
  accountNumber: texts?.accountNumber ?? '',
  accountName: texts?.accountName ?? '',
  branch: texts?.branch ?? '',
  disabled: true,
});

export const prefilled = (banks: BankRecord[], saved?: PayoutBankDetails) =>
  withTexts(
    banks.find(({id}) => id === saved?.bankId),
    banks.length > 0 ? saved : undefined,
  );

export function edited(form: PayoutForm, field: keyof Texts, text: string): PayoutForm {
  const next = {...form, [field]: text};
  const isComplete = next.bank?.id && next.accountNumber.trim() && next.accountName.trim();
  return field === 'branch' ? next : {...next, disabled: !isComplete};
}

/** The texts belong to their bank: another one empties them, and the saved one brings its own back. */
export function withBank(form: PayoutForm, bank: BankRecord, saved?: PayoutBankDetails) {
  if (bank.id === saved?.bankId) return withTexts(bank, saved);
  return bank.id === form.bank?.id ? form : withTexts(bank);
}

/** Those that are found by their full name come first. */
export function findBanks(banks: BankRecord[], text: string): BankRecord[] {
  const read = readerFor(text);
  const by = (field: 'name' | 'shortName') =>
    banks.filter(bank => read(bank[field]).includes(read(text)));
  return [...new Set([...by('name'), ...by('shortName')])];
}
