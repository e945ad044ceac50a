/**
 * Recognizes a cancellation by the error's code; a null error gives false.
 */
const CANCEL_CODES: unknown[] = [
  'cancelled',
  'purchaseCancelled',
  'AddCardDialogFragment',
  'GoogleApiPayFlowImpl',
  'Canceled',
];

export const isUserCancelError = (error: unknown): boolean =>
  CANCEL_CODES.includes((error as { code?: unknown } | null)?.code);
