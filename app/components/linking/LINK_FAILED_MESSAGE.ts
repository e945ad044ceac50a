/**
 * Generic text shown to the user when linking a bank fails.
 */
export const LINK_FAILED_MESSAGE =
  "Sorry, we're currently unable to link this account. Please try again later.";
