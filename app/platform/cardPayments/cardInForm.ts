export interface TypedCard {
  number: string;
  /** MMYY */
  expiry: string;
  securityCode: string;
  postalCode: string;
}

/**
 * The payment card that the user is typing. Only the files in this folder may read this object,
 * because it contains the full card number.
 */
export const cardInForm: { current: TypedCard | null } = { current: null };
