/**
 * The types of accounts that can have a balance alert. A new alert preselects a checking account if
 * there is one, otherwise a savings account, otherwise a credit card.
 */
export const BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES = ['checking', 'saving', 'credit'] as const;
