/** For amounts and cards. The badge on a logo has a test of its own. */
export const isSubscriptionPaid = (status: string | null | undefined): boolean =>
  status === 'paid' || status === 'payment_pending';
