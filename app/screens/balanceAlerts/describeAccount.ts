/** The account's name, and its number where it has one. */
export const describeAccount = (account: {
  name: string;
  number?: string | null | undefined;
}): string => [account.name, account.number].filter(Boolean).join(' ');
