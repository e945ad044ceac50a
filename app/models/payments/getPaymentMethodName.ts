/**
 * Builds the displayed name of a payment method from its type, card fields or account fields.
 */
export interface PaymentMethod {
  __typename: string;
  id: string;
  brand?: string;
  last4?: string;
  account?: { name?: string | null; number?: string | null };
}

export function getPaymentMethodName({
  __typename,
  brand,
  last4,
  account,
}: PaymentMethod): string | null {
  if (__typename === 'AndroidPay') return 'Google Pay';
  const digits = last4 ?? account?.number;
  // Dropping missing parts avoids stray spaces, and an empty result becomes null.
  return [brand ?? account?.name, digits && `•••${digits}`].filter(Boolean).join(' ') || null;
}
