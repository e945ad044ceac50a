const CANCEL_CODES: unknown[] = [
  'cancelled',
  'purchaseCancelled',
  'AddCardDialogFragment',
  'GoogleApiPayFlowImpl',
  'Canceled',
];

/** Whether a payment failed because the user canceled it. */
export const isUserCancelError = (error: unknown): boolean =>
  CANCEL_CODES.includes((error as { code?: unknown } | null)?.code);
