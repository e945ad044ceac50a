/**
 * The system may deliver the bank's link back to the app more than once. Within this time, only the
 * last delivery is handled.
 */
export const HANDLER_DEBOUNCE_MS = 100;
