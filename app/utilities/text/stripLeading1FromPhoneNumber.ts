/** No area code begins with 1, so a leading one is always the country's. */
export const stripLeading1FromPhoneNumber = (phoneNumber: string): string =>
  phoneNumber.replace(/^\s*\+?1[\s.-]*/, '');
