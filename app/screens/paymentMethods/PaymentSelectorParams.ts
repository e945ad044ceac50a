export interface SelectedPaymentMethod {
  __typename: string;
  id: string;
}

export interface PaymentSelectorParams {
  /** Makes the chosen or added payment method the user's default. */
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
