/**
 * Whether to treat a charge as paid, which includes pending payments. The badge on a charge’s logo
 * follows other rules.
 */
export const isSubscriptionPaid = (status: string | null | undefined): boolean =>
  status === 'paid' || status === 'payment_pending';
