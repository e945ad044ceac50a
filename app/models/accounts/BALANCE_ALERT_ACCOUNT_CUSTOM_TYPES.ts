/**
 * The types of accounts that can have a balance alert. A new alert preselects an account of the
 * first type that the user has.
 */
export const BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES = ['checking', 'saving', 'credit'] as const;
