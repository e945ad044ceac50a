/**
 * Phone numbers as text to show, one also in a form to dial.
 */
export const BUREAU_SUPPORT_NUMBER = { display: '(800) 555-0142', dial: '1-800-555-0142' };

export const CREDIT_SHARING_OPT_OUT_NUMBER = '(800) 555-0177';
