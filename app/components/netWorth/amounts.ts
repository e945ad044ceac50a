/*
 * Formats amounts for the net worth components, either in dollars or shortened by scale.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';

export const inDollars = (amount: number): string => formatCurrency({ amount, shorten: 'dollars' });

export const inScale = (amount: number): string => formatCurrency({ amount, shorten: 'scale' });

export const inCapitalScale = (amount: number): string => inScale(amount).toUpperCase();

/**
 * Zero is still formatted. Only a missing amount gives undefined, so callers can tell the two
 * apart.
 */
export const getFormattedValue = (amount: number | null | undefined): string | undefined =>
  typeof amount === 'number' ? inDollars(amount) : undefined;
