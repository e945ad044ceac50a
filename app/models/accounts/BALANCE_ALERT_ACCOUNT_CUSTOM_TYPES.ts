/** The kinds of accounts that can have balance alerts, those first that a new alert starts with. */
export const BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES = ['checking', 'saving', 'credit'] as const;
