import { forgetObject } from './forgetObject';
import { runAll } from './runAll';
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

/** A budget counts the recurring charges of its month. */
const charges = runAll(stale('subscription', 'budget', 'spendLimit'), forgetObject('Subscription'));

/** The category of a charge is that of its transactions, which moves sums between categories. */
const chargesAndSums = runAll(charges, stale('transactionCategory', 'transactionAggregations'));

/** Transactions join a charge or leave it, and the answer doesn't name all whose history that changes. */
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
