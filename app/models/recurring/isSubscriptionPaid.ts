/**
 * Whether a charge counts as paid, which includes pending payments. The badge on the charge’s logo
 * excludes them, because they may still fail.
 */
export const isSubscriptionPaid = (status: string | null | undefined): boolean =>
  status === 'paid' || status === 'payment_pending';
