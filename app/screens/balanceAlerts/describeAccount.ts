/** Returns the name of the account and, if there is one, its number. */
export const describeAccount = (account: {
  name: string;
  number?: string | null | undefined;
}): string => [account.name, account.number].filter(Boolean).join(' ');
