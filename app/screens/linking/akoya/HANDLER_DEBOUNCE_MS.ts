/** A link may be delivered more than once. */
export const HANDLER_DEBOUNCE_MS = 100;
