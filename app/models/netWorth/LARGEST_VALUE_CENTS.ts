/** Larger than the limit for other amounts, which a home or a mortgage can exceed. */
export const LARGEST_VALUE_CENTS = 99_999_999_999;
