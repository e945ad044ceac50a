export const dollars = (cents: number): string =>
  (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Whole amounts without their cents. */
export const shortDollars = (cents: number): string => dollars(cents).replace(/\.00$/, '');
