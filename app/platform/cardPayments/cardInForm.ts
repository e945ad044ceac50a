export interface TypedCard {
  number: string;
  /** MMYY */
  expiry: string;
  securityCode: string;
  postalCode: string;
}

/**
 * The payment card that the user is typing. To protect its number, only the files in this folder
 * may read it.
 */
export const cardInForm: { current: TypedCard | null } = { current: null };
