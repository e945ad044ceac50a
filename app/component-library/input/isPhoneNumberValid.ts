/** The area code and the three digits after it never begin with 0 or 1. */
const NUMBER = /^1?[2-9]\d{2}[2-9]\d{6}$/;

/** Whether a text is a complete North American phone number, with or without the country code. */
export const isPhoneNumberValid = (text: string): boolean => NUMBER.test(text.replace(/\D/g, ''));
