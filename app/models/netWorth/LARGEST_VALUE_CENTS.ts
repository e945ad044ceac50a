/** Larger than the limit for other amounts, because a home or a loan can be worth more. */
export const LARGEST_VALUE_CENTS = 99_999_999_999;
