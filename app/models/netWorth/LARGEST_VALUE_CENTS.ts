/**
 * The largest value of an asset or a debt. The usual limit for amounts is too low for expensive
 * homes.
 */
export const LARGEST_VALUE_CENTS = 99_999_999_999;
