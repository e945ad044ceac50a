// Created only once, because creating a formatter takes longer than formatting an amount.
const FORMAT = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

export const dollars = (cents: number): string => FORMAT.format(cents / 100);

/** Formats an amount, without the cents if they are zero. */
export const shortDollars = (cents: number): string => dollars(cents).replace(/\.00$/, '');
