/*
 * Removes an account from the debts of the cached net worth; the assets stay unchanged.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { editNetWorth } from './editNetWorth';

export const deleteManualAccountFromList = (cache: Cache, accountNodeId: string): void =>
  editNetWorth(cache, 'debts', (debts) =>
    debts.filter((debt) => cache.resolve(debt, 'accountNodeId') !== accountNodeId),
  );
