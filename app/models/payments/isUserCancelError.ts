const CANCEL_CODES: unknown[] = [
  'cancelled',
  'purchaseCancelled',
  'AddCardDialogFragment',
  'GoogleApiPayFlowImpl',
  'Canceled',
];

/** Whether a payment ended because the user left it. */
export const isUserCancelError = (error: unknown): boolean =>
  CANCEL_CODES.includes((error as { code?: unknown } | null)?.code);
