/** In the place of a bank's customer, for the ids of accounts that are fed by statements. */
export const statementsOf = (householdId: string): string => `statements-${householdId}`;
