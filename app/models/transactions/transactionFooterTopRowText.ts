interface Source {
  account?: { institution?: { short_name: string | null } | null | undefined } | null | undefined;
  account_last_4?: string | null | undefined;
}

/** Names the account that a transaction went through. */
export const transactionFooterTopRowText = ({ account, account_last_4: digits }: Source): string =>
  [account?.institution?.short_name, digits && `••${digits}`]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' | ');
