import { forgetObject } from './forgetObject';
import { runAll } from './runAll';
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

/**
 * For changes to a recurring charge. They also affect the budget, which includes the recurring
 * charges of its month.
 */
const charges = runAll(stale('subscription', 'budget', 'spendLimit'), forgetObject('Subscription'));

/**
 * For mutations that change the category of a recurring charge. Its transactions change their
 * category, too, so the sums of the categories become stale.
 */
const chargesAndSums = runAll(charges, stale('transactionCategory', 'transactionAggregations'));

/**
 * For mutations that add transactions to a recurring charge or remove them. All lists of
 * transactions become stale, because the response doesn't name every transaction that changes.
 */
const chargesAndLists = runAll(chargesAndSums, stale('transactionList'));

export const subscriptionInvalidations: MutationUpdaters = {
  addManualSubscription: chargesAndLists,
  addTrial: charges,
  editTrial: charges,
  deleteSubscription: chargesAndLists,
  markSubscriptionActive: charges,
  markSubscriptionPaid: charges,
  markSubscriptionUserNotRecognized: chargesAndLists,
  requestCancelAbort: charges,
  submitBillNegotiation: runAll(charges, stale('billNegotiation', 'protection')),
  requestCancelV3: charges,
  submitMissingCancellationInformation: charges,
  deviceAssistedCancellationStarted: charges,
  deviceAssistedCancellationCompleted: charges,
  setSubscriptionLiabilityPreference: charges,
  setUseMinimumDue: charges,
  submitBilledAfterConfirmedOption: charges,
  submitInquiryResponse: chargesAndLists,
  updateSubscription: charges,
  userCancelled: charges,
  userConfirmedCancelled: charges,
  userConfirmedNotCancelled: charges,

  attachTransactionsToSubscription: chargesAndLists,
  changeSubscriptionCategory: chargesAndLists,
  removeTransactionsFromSubscription: chargesAndLists,
  setSubscriptionTransactionCategory: chargesAndSums,

  enableCreditCardExperience: stale('subscription', 'userAttributes'),
  enrollInLiabilityEntitlement: stale('subscription', 'userAttributes'),
  setCreditCardPaymentPreference: stale('subscription'),
};
