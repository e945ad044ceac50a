/** Neither an area code nor an exchange begins with 0 or 1. */
const NUMBER = /^1?[2-9]\d{2}[2-9]\d{6}$/;

/** Whether a text holds a whole American phone number, with or without the country code. */
export const isPhoneNumberValid = (text: string): boolean => NUMBER.test(text.replace(/\D/g, ''));
