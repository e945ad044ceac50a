// Made once: a new one for each amount costs more than what it is written into.
const FORMAT = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

export const dollars = (cents: number): string => FORMAT.format(cents / 100);

/** Whole amounts without their cents. */
export const shortDollars = (cents: number): string => dollars(cents).replace(/\.00$/, '');
