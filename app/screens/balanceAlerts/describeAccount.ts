/**
 * Joins name and number; a missing number leaves no trailing space.
 */
export const describeAccount = (account: {
  name: string;
  number?: string | null | undefined;
}): string => [account.name, account.number].filter(Boolean).join(' ');
