/*
 * Decides which cached data a change to a recurring charge makes stale. Changes to the charge
 * itself share `charges`, while those that attach, remove or recategorize its transactions share
 * `chargesAndSums`, which adds the categories and their sums. The credit card and liability
 * settings at the end leave the budget alone.
 */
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

/**
 * `chargesAndSums` repeats the three groups of `charges` instead of building on it, so a group
 * that both need must be added to both.
 */
export const subscriptionInvalidations: MutationUpdaters = {
  addManualSubscription: charges,
  addTrial: charges,
  editTrial: charges,
  deleteSubscription: charges,
  markSubscriptionActive: charges,
  markSubscriptionPaid: charges,
  markSubscriptionUserNotRecognized: charges,
  requestCancelAbort: charges,
  setSubscriptionLiabilityPreference: charges,
  setUseMinimumDue: charges,
  submitBilledAfterConfirmedOption: charges,
  submitInquiryResponse: charges,
  updateSubscription: charges,
  userCancelled: charges,
  userConfirmedCancelled: charges,
  userConfirmedNotCancelled: charges,

  attachTransactionsToSubscription: chargesAndSums,
  changeSubscriptionCategory: chargesAndSums,
  removeTransactionsFromSubscription: chargesAndSums,
  setSubscriptionTransactionCategory: chargesAndSums,

  enableCreditCardExperience: stale('subscription', 'userAttributes'),
  enrollInLiabilityEntitlement: stale('subscription', 'userAttributes'),
  setCreditCardPaymentPreference: stale('subscription'),
};
