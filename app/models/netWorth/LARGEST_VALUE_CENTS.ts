/** A home or a loan may be worth more than anyone spends or saves. */
export const LARGEST_VALUE_CENTS = 99_999_999_999;
