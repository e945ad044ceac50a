import type { Locator } from 'playwright-core';

const write = (cents: number, digits: number): string =>
  (cents / 100).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });

/** Formats cents as an exact amount, like the app. */
export const dollars = (cents: number): string => (cents === 0 ? '$0' : write(cents, 2));

/**
 * Formats cents as whole dollars, like cards and summaries in the app. Amounts below one dollar
 * keep their cents.
 */
export const wholeDollars = (cents: number): string =>
  Math.abs(cents) < 100 ? dollars(cents) : write(cents, 0);

/** Returns all amounts in a text, in cents. */
export const amountsIn = (text: string): number[] =>
  [...text.matchAll(/(-?)\$([\d,]+(?:\.\d\d)?)/g)].map(([, minus, digits]) =>
    Math.round(Number(`${minus}${digits!.replaceAll(',', '')}`) * 100),
  );

export const amountOf = async (element: Locator) => amountsIn(await element.innerText())[0]!;

/**
 * Returns the first amount in the text of a row, in cents. The result is negative for income, which
 * a row shows with a plus sign.
 */
export function signedCents(text: string): number {
  const [, plus, digits] = /(\+?)\$([\d,]+(?:\.\d\d)?)/.exec(text) ?? [];
  return Math.round(Number(digits?.replaceAll(',', '')) * 100) * (plus ? -1 : 1);
}

export const sumOf = (amounts: number[]): number => amounts.reduce((sum, one) => sum + one, 0);
