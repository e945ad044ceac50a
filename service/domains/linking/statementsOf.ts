/** In the place of a bank's household: accounts that are fed by statements are whose statements they are. */
export const statementsOf = (personId: string): string => `statements-${personId}`;
