/**
 * The order matters, because a new balance alert preselects an account of the first type that the
 * user has.
 */
export const BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES = ['checking', 'saving', 'credit'] as const;
