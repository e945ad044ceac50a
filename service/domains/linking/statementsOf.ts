/**
 * Replaces the name of a bank customer in the ids of accounts that get their transactions from
 * imported statements.
 */
export const statementsOf = (householdId: string): string => `statements-${householdId}`;
