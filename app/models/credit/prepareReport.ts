import { md5 } from 'js-md5';
import type { BureauAccount, BureauReport, CreditAccount, CreditReport } from './CreditReport';

interface AccountAlias {
  account_hash: string;
  /** Null removes the alias. */
  alias: string | null;
}

/**
 * Adds a hash that identifies each account in requests to the service. The service must calculate
 * the same hash.
 */
export const addIndexAndHashToAccounts = (accounts: readonly BureauAccount[]): CreditAccount[] =>
  accounts.map((account, originalIndex) => ({
    ...account,
    originalIndex,
    identifyingHash: md5([account.name, account.number, account.date_opened].join('|')),
  }));

/** Accounts that are not in `aliases` keep their current alias. */
export const mergeAccountAliases = (
  accounts: readonly CreditAccount[],
  aliases: readonly AccountAlias[],
): CreditAccount[] =>
  accounts.map((account) => {
    const found = aliases.find(({ account_hash: hash }) => hash === account.identifyingHash);
    return found ? { ...account, carvolinUserDefinedAlias: found.alias } : account;
  });

export const prepareReport = async (
  report: BureauReport | null,
  aliases: readonly AccountAlias[],
): Promise<CreditReport> => ({
  ...report,
  accounts: mergeAccountAliases(addIndexAndHashToAccounts(report?.accounts ?? []), aliases),
});
