export interface TypedCard {
  number: string;
  /** MMYY */
  expiry: string;
  securityCode: string;
  postalCode: string;
}

/** The card that the user types. Only the files of this kit may read it. */
export const cardInForm: { current: TypedCard | null } = { current: null };
