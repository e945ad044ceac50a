import type { StyleProp, ViewStyle } from 'react-native';

export type FieldValidity = 'Valid' | 'Invalid' | 'Incomplete';

/**
 * The details that the app may know about a typed card: never the full number or the security code.
 */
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
  /** In the main unit of the currency, such as dollars, not cents. */
  amount: number;
  label: string;
  testEnv?: boolean;
}

/**
 * Creates tokens for payments. If a token can't be created, the promise rejects with a
 * `CardPaymentError`.
 */
export interface CardPayments {
  start: (configuration: CardPaymentsConfiguration) => void;
  /** Creates a token for the payment card that the user has entered in `CardField`. */
  createToken: (options: { type: 'Card'; currency: string }) => Promise<CardToken>;
  isGooglePaySupported: () => Promise<boolean>;
  createGooglePayToken: (cart: GooglePayCart) => Promise<CardToken>;
}
