/**
 * Turns service types into words for the user. Several types share a word, and unknown or absent
 * types become “recurring charge”.
 */
const WORDS: Partial<Record<string, string>> = {
  subscription: 'subscription',
  bundled: 'subscription',
  bill: 'bill',
  utility: 'utility',
  credit_card_payment: 'credit card payment',
  transfer: 'transfer',
  internal_transfer: 'transfer',
  income: 'paycheck',
};

export const lowercaseServiceType = (serviceType: string | null | undefined): string =>
  WORDS[serviceType ?? ''] ?? 'recurring charge';

/**
 * Capitalizes each word: `credit_card_payment` gives “Credit Card Payment”.
 */
export const capitalizeServiceType = (serviceType: string | null | undefined): string =>
  lowercaseServiceType(serviceType).replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
