const UNITS = [
  {from: 1_000_000_000, unit: 'T'},
  {from: 1_000_000, unit: 'Tr'},
  {from: 1000, unit: 'k'},
];

/** A short count, its unit in place of the decimal point: 1500 is "1k5". */
export function numberToNotation(value: number | string): string {
  const text = String(value).replace(/[^\d.]/g, '');
  const unit = UNITS.find(({from}) => Number(text) >= from);
  if (!unit) return text;
  const [whole, decimal = ''] = String(Math.round((Number(text) * 10) / unit.from) / 10).split('.');
  return `${whole}${unit.unit}${decimal}`;
}
