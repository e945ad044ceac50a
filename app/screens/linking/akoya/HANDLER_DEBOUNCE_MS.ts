/**
 * The system may deliver a return link more than once. Within this time, only the last delivery
 * counts.
 */
export const HANDLER_DEBOUNCE_MS = 100;
