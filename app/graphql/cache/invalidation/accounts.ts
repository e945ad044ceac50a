/*
 * Ties account mutations to the cached data that they make stale. Those that change which accounts
 * exist or are linked share one updater, which skips optimistic results and otherwise walks
 * everything reachable from the query root. Balance edits, syncs and alerts name a narrower group
 * instead.
 */
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { globalCacheInvalidationResolver as allStale } from '../globalCacheInvalidationResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetObject } from './forgetObject';
import { runAll } from './runAll';

/**
 * `allStale` spares no types, so even accounts and transactions become stale, which
 * `invalidateWithParts` by default keeps when a list containing them is invalidated.
 */
export const accountInvalidations: MutationUpdaters = {
  // Adding or removing an account marks all data as stale, because it also changes transactions,
  // recurring charges, the budget and much else.
  plaidLinkCreate: allStale,
  plaidLinkUpdate: allStale,
  createAppleCardAccount: allStale,
  createAppleAccount: allStale,
  unlinkMasterAccount: allStale,
  importAppleCardTransactions: allStale,
  requestEnableAccount: allStale,
  requestDisableAccount: allStale,
  requestDismissMasterAccountLinkError: allStale,
  deleteManualAccount: allStale,

  createManualAccountBalance: stale('account'),
  updateManualAccountBalance: runAll(stale('account'), forgetObject('AccountBalance')),
  deleteManualAccountBalance: runAll(stale('account'), forgetObject('AccountBalance')),
  updateAccount: stale('account'),
  syncBalances: stale('account'),
  syncMasterAccount: stale('account'),

  addBalanceAlert: stale('balanceAlert'),
  updateBalanceAlert: stale('balanceAlert'),
  deleteBalanceAlert: stale('balanceAlert'),
};
