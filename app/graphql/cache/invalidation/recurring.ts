import { forgetObject } from './forgetObject';
import { runAll } from './runAll';
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

/** A budget counts the recurring charges of its month. */
const charges = stale('subscription', 'budget', 'spendLimit');

/** The category of a charge is that of its transactions, which moves sums between categories. */
const chargesAndSums = stale(
  'subscription',
  'budget',
  'spendLimit',
  'transactionCategory',
  'transactionAggregations',
);

/** Transactions join a charge or leave it, and the answer doesn't name them. */
const chargesAndLists = runAll(chargesAndSums, stale('transactionList'));

export const subscriptionInvalidations: MutationUpdaters = {
  addManualSubscription: chargesAndLists,
  addTrial: charges,
  // Its payments are called by its name, and the answer doesn't tell it.
  editTrial: runAll(charges, forgetObject('Subscription', 'id')),
  deleteSubscription: runAll(chargesAndLists, forgetObject('Subscription', 'subscriptionId')),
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
  // The answer doesn't say to which service it belongs now.
  updateSubscription: runAll(charges, forgetObject('Subscription', 'id')),
  userCancelled: charges,
  userConfirmedCancelled: charges,
  userConfirmedNotCancelled: charges,

  attachTransactionsToSubscription: chargesAndSums,
  changeSubscriptionCategory: chargesAndLists,
  removeTransactionsFromSubscription: chargesAndSums,
  setSubscriptionTransactionCategory: chargesAndSums,

  enableCreditCardExperience: stale('subscription', 'userAttributes'),
  enrollInLiabilityEntitlement: stale('subscription', 'userAttributes'),
  setCreditCardPaymentPreference: stale('subscription'),
};
