/**
 * Account ids contain the id of a bank customer. Accounts with imported statements have no bank
 * customer, so their ids contain this text instead.
 */
export const statementCustomerId = (householdId: string): string => `statements-${householdId}`;
