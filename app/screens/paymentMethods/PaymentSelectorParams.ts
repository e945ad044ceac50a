export interface SelectedPaymentMethod {
  __typename: string;
  id: string;
}

export interface PaymentSelectorParams {
  /** Whatever is picked or added becomes the user's default. */
  shouldSetDefault: boolean;
  showNativePay?: boolean;
  onSelect?: ((paymentMethod: SelectedPaymentMethod) => void) | undefined;
}

export interface AddPaymentParams {
  /** May answer false when the card was not added: the user then keeps what was typed. */
  onAdd: (card: { token: unknown }) => Promise<unknown>;
}
