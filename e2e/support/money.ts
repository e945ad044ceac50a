import type { Locator } from 'playwright-core';

const write = (cents: number, digits: number): string =>
  (cents / 100).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });

/** Cents as the app writes an exact amount. */
export const dollars = (cents: number): string => (cents === 0 ? '$0' : write(cents, 2));

/** The same to the dollar, as cards and summaries have it. What is less than one keeps its cents. */
export const wholeDollars = (cents: number): string =>
  Math.abs(cents) < 100 ? dollars(cents) : write(cents, 0);

/** Every amount in a text, in cents. */
export const amountsIn = (text: string): number[] =>
  [...text.matchAll(/(-?)\$([\d,]+(?:\.\d\d)?)/g)].map(([, minus, digits]) =>
    Math.round(Number(`${minus}${digits!.replaceAll(',', '')}`) * 100),
  );

export const amountOf = async (element: Locator) => amountsIn(await element.innerText())[0]!;

/** The first amount of a text as a row writes it: money in has a plus, and counts below zero. */
export function signedCents(text: string): number {
  const [, plus, digits] = /(\+?)\$([\d,]+(?:\.\d\d)?)/.exec(text) ?? [];
  return Math.round(Number(digits?.replaceAll(',', '')) * 100) * (plus ? -1 : 1);
}

export const sumOf = (amounts: number[]): number => amounts.reduce((sum, one) => sum + one, 0);
