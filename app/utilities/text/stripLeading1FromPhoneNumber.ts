/**
 * Removes the country code. No area code begins with 1, so a leading 1 always belongs to the
 * country.
 */
export const stripLeading1FromPhoneNumber = (phoneNumber: string): string =>
  phoneNumber.replace(/^\s*\+?1[\s.-]*/, '');
