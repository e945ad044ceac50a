/**
 * Accounts that get their transactions from imported statements have no bank customer. This name
 * takes its place in their ids.
 */
export const statementCustomerId = (householdId: string): string => `statements-${householdId}`;
