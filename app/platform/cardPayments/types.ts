import type { StyleProp, ViewStyle } from 'react-native';

export type FieldValidity = 'Valid' | 'Invalid' | 'Incomplete';

/** What the app may know of a card while it is typed: never its number or security code. */
export interface CardDetails {
  complete: boolean;
  validNumber: FieldValidity;
  validCVC: FieldValidity;
  validExpiryDate: FieldValidity;
  expiryMonth: number | null;
  expiryYear: number | null;
  postalCode: string;
  last4: string | null;
}

export interface CardFieldProps {
  onCardChange: (details: CardDetails) => void;
  numberPlaceholder?: string;
  style?: StyleProp<ViewStyle>;
  textColor?: string;
  placeholderColor?: string;
  backgroundColor?: string;
  fontFamily?: string;
  onFocusChange?: (isFocused: boolean) => void;
}

export interface CardToken {
  id: string;
}

export interface CardPaymentsConfiguration {
  publishableKey: string;
  merchantIdentifier: string;
}

export interface GooglePayCart {
  currencyCode: string;
  merchantCountryCode?: string;
  /** In units of the currency. */
  amount: number;
  label: string;
  testEnv?: boolean;
}

/** Failures carry a `code`; "Canceled" is the user's own doing. */
export interface CardPayments {
  start: (configuration: CardPaymentsConfiguration) => void;
  /** Exchanges the card in the card field for a token. */
  createToken: (options: { type: 'Card'; currency: string }) => Promise<CardToken>;
  isGooglePaySupported: () => Promise<boolean>;
  createGooglePayToken: (cart: GooglePayCart) => Promise<CardToken>;
}
