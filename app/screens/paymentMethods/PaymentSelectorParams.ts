export interface SelectedPaymentMethod {
  __typename: string;
  id: string;
}

export interface PaymentSelectorParams {
  /** Whether the payment method that the user selects or adds becomes the default. */
  shouldSetDefault: boolean;
  showNativePay?: boolean;
  onSelect?: ((paymentMethod: SelectedPaymentMethod) => void) | undefined;
}

export interface AddPaymentParams {
  /**
   * Resolves to false if the card was not added, so that the form stays open with the user's input.
   */
  onAdd: (card: { token: unknown }) => Promise<unknown>;
}
