/**
 * Keeps only the digits 0 to 9, so signs and decimal points are lost: "-1.50" becomes "150".
 */
export const removeNonNumericCharacters = (text: string): string => text.replace(/\D/g, '');
