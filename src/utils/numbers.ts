// Prices, amounts and counters as texts. Amounts follow the Vietnamese notation: 1.234,50.
import {isNullOrEmpty} from './validators';

type Amount = number | string | null | undefined;

const isAbsent = (value: unknown): value is null | undefined => value == null;
const isNumeric = (value: Amount) => !Number.isNaN(Number(value));
const group = (digits: string, separator: string) =>
  digits.replace(/\B(?=(\d{3})+(?!\d))/g, separator);

/** The number behind an amount text such as "$1,234.5", "50%" or "(1,234)", which is negative. */
export function convertFormatToNumber(text: Amount) {
  if (isNullOrEmpty(text)) return text;
  const amount = String(text).replace('$', '').replace('%', '');
  if (amount === '') return 0;
  if (isNumeric(amount)) return Number.parseFloat(amount);
  const plain = amount.replaceAll(',', '');
  if (isNumeric(plain)) return Number.parseFloat(plain);
  return Number.parseFloat(`-${plain.replace(/[()]/g, '')}`);
}

/** The value with exactly that many decimals, halves rounded up; 0 when an argument is missing. */
export function roundFloat(value?: number | null, decimals?: number | null): string | 0 {
  if (isAbsent(value) || isAbsent(decimals)) return 0;
  const factor = 10 ** decimals;
  return (Math.round(value * factor) / factor).toFixed(decimals);
}

/** Drops a decimal part of nothing but zeros: "12,00" is "12". */
export function changeFixed(text: Amount) {
  if (isAbsent(text)) return text;
  if (isNullOrEmpty(text)) return '';
  return String(text).replace(/,0{1,6}(\)?)$/, '$1');
}

/** The number that a value stands for; nothing when it is no number as a whole. */
function readNumber(value: number | string): number | undefined {
  if (!isNumeric(value)) return undefined;
  return typeof value === 'number' ? value : Number(convertFormatToNumber(value));
}

/** An amount for display: 1234.5 is "1.234,50". What is no number comes back as it is. */
export function formatNumber(value: Amount, decimals?: number) {
  if (isAbsent(value)) return value;
  const number = readNumber(value);
  if (number === undefined) return value;
  const rounded = String(roundFloat(number, decimals ?? (number <= 2 ? 3 : 2)));
  const [whole = '', fraction] = rounded.split('.');
  const grouped = group(whole, '.');
  return changeFixed(fraction === undefined ? grouped : `${grouped},${fraction}`);
}

/** A short amount: "2 triệu", "15K". */
export function formatNumberV2(value: Amount) {
  if (isAbsent(value)) return value;
  const number = readNumber(value);
  if (number === undefined) return value;
  if (number >= 1_000_000) return `${Math.round(number / 1_000_000)} triệu`;
  if (number > 1000) return `${Math.round(number / 1000)}K`;
  return number;
}

const LETTERS = ['', 'K', 'M', 'B', 'T', 'Q'];

/** A short counter, cut and never rounded up: 1999 is "1.9K". */
export function formatNumberInSingleLetterNotation(count: number | null | undefined): string {
  if (!count) return '0';
  let power = 0;
  while (count >= 1000 ** (power + 1) && power < LETTERS.length - 1) power += 1;
  return `${Math.floor((count * 10) / 1000 ** power) / 10}${LETTERS[power]}`;
}

export const formatNumberWithCommas = (count: number) => group(String(count), ',');

/** The letter at that place of the alphabet, counted from "a" at 0. */
export const numberToAlphabet = (index: number) => String.fromCharCode(97 + index);
