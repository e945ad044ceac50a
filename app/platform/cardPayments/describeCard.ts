/*
 * Judges each part of a typed card and derives the brand from the first digits of its number.
 * `describeCard` runs again on the whole card after each change, so it must accept half-typed and
 * empty parts.
 */
import type { TypedCard } from './cardInForm';
import type { CardDetails, FieldValidity } from './types';

/** Checks the last digit of a card number, which is calculated from all others. */
function hasValidCheckDigit(number: string): boolean {
  const sum = number
    .split('')
    .reverse()
    .reduce((total, digit, index) => {
      // Doubles every second digit from the right. Subtracting 9 equals adding the two digits of
      // the product: 8 becomes 16, then 7. For 4242424242424242, the sum is 8 × 8 + 8 × 2 = 80,
      // which is valid.
      const value = Number(digit) * (index % 2 === 1 ? 2 : 1);
      return total + (value > 9 ? value - 9 : value);
    }, 0);
  return sum % 10 === 0;
}

/**
 * Looks at the length first, so a part that is still being typed isn't called invalid too early.
 */
const judge = (isWhole: boolean, isValid: boolean): FieldValidity => {
  if (!isWhole) return 'Incomplete';
  return isValid ? 'Valid' : 'Invalid';
};

const isAmex = (number: string) => /^3[47]/.test(number);

export const getCardBrand = (number: string): string => {
  if (isAmex(number)) return 'amex';
  if (number.startsWith('4')) return 'visa';
  if (/^(5[1-5]|2[2-7])/.test(number)) return 'mastercard';
  return /^6(011|5)/.test(number) ? 'discover' : 'unknown';
};

/**
 * Checks a typed card and returns its details. A card is valid until the end of its expiry month.
 */
export function describeCard(card: TypedCard, today = new Date()): CardDetails {
  const { number, expiry, securityCode, postalCode } = card;
  const month = Number(expiry.slice(0, 2));
  const year = 2000 + Number(expiry.slice(2));
  const hasExpiry = expiry.length === 4;
  // Is 0 during the expiry month and negative afterwards. In February 2027, "0128" gives 12 + 1 -
  // 1 - 1 = 11.
  const monthsLeft = (year - today.getFullYear()) * 12 + month - 1 - today.getMonth();

  const validNumber = judge(
    number.length >= (isAmex(number) ? 15 : 16),
    hasValidCheckDigit(number),
  );
  const validExpiryDate = judge(hasExpiry, month >= 1 && month <= 12 && monthsLeft >= 0);
  const validCVC = judge(securityCode.length === (isAmex(number) ? 4 : 3), true);
  return {
    complete:
      [validNumber, validExpiryDate, validCVC].every((validity) => validity === 'Valid') &&
      postalCode.length > 0,
    validNumber,
    validCVC,
    validExpiryDate,
    expiryMonth: hasExpiry ? month : null,
    expiryYear: hasExpiry ? year : null,
    postalCode,
    last4: validNumber === 'Valid' ? number.slice(-4) : null,
  };
}
