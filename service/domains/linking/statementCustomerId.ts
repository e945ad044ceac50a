/**
 * Returns the text that replaces a bank customer's id in the ids of accounts with imported
 * statements. These accounts have no bank customer.
 */
export const statementCustomerId = (householdId: string): string => `statements-${householdId}`;
