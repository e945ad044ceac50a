interface Source {
  account?: { institution?: { short_name: string | null } | null | undefined } | null | undefined;
  account_last_4?: string | null | undefined;
}

/** Describes the account of a transaction, for example `Harbor | ••1234`. */
export const transactionFooterTopRowText = ({ account, account_last_4: digits }: Source): string =>
  [account?.institution?.short_name, digits && `••${digits}`]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' | ');
