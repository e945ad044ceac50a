import { shiftDecimal } from '~/utilities/money/shiftDecimal';

const write = (quantity: number): string => {
  // Avoids `String`, which would write a tiny amount of a cryptocurrency as `1e-8`.
  const [whole = '', fraction] = shiftDecimal(quantity, 0).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
};

const count = (quantity: number, unit: string) =>
  `${write(quantity)} ${unit}${quantity === 1 ? '' : 's'}`;

const FORMATS: Partial<Record<string, (quantity: number) => string>> = {
  cash: () => 'Cash',
  other: write,
  derivative: (quantity) => count(quantity, 'contract'),
  'fixed income': () => '',
};

/** Returns how much of a holding the user owns, such as `2 contracts` or `1.5 shares`. */
export const formatHoldingAmount = (quantity: number | null | undefined, type: string): string => {
  if (quantity == null) return '';
  return FORMATS[type]?.(quantity) ?? count(quantity, 'share');
};
