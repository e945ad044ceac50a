/** A pending payment counts as paid, although it may still fail. */
export const isSubscriptionPaid = (status: string | null | undefined): boolean =>
  status === 'paid' || status === 'payment_pending';
