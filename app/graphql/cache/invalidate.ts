import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateFinancialReview } from './invalidateFinancialReview';
import { invalidateRootFields } from './invalidateRootFields';
import { invalidateRootNodesOfType } from './invalidateRootNodesOfType';
import { invalidateSums } from './invalidateSums';
import { invalidateViewerFields } from './invalidateViewerFields';

interface Group {
  /** Fields of `viewer` that become stale, whatever arguments they were queried with. */
  fields: readonly string[];
  /** Types whose objects become stale if the `node` query has loaded them by id. */
  nodes?: readonly string[];
  /** Types whose objects become stale wherever they appear. */
  types?: readonly string[];
  extra?: (cache: Cache) => void;
}

/** Arguments that filter a list of transactions by category. */
const BY_CATEGORY = ['transactionCategoryIds', 'categories', 'metaCategory'];

const invalidateCategoryTransactions = (cache: Cache): void =>
  getViewerFields(cache).forEach(({ fieldName, fieldKey, arguments: args }) => {
    if (fieldName === 'transactions' && args && BY_CATEGORY.some((name) => name in args)) {
      cache.invalidate(getViewerKey(cache), fieldKey);
    }
  });

/** Fields that the service calculates or selects from the transactions of a period. */
const SPENDING_FIELDS = [
  'transactionAmountSum',
  'transactionHistory',
  'amountEarned',
  'medianMonthlyIncome',
  'spendingSummary',
  'spendingByCategories',
  'spendingByCategoriesExcludingBillsUtils',
  'spendingByTransactionTags',
  'recentlyUsedTransactionTags',
  'notRecentlyUsedTransactionTags',
  'refundsByCategories',
  'flaggedTransaction',
  'frequentNonSubscriptionTransactions',
  'largestNonSubscriptionTransactions',
  'feeTransactions',
];

/**
 * Fields of a transaction that depend on other transactions at the same merchant, such as the
 * recurring charge to which all of them belong.
 */
const HISTORY_FIELDS = new Set([
  'relatedTransactions',
  'monthlyTransactionsBarChartData',
  'subscription',
]);

const WATCH_LIST_FIELDS = ['watchListItems', 'watchListItem', 'watchListItemsPreview'];

const WATCH_LIST_SEARCH_FIELDS = [
  'recommendedSpendingCategories',
  'categorySearchResults',
  'recommendedTransactionTags',
  'transactionTagSearchResults',
  'recommendedServices',
  'serviceSearchResults',
];

/**
 * Types whose objects contain the name of an account or a savings goal, such as "Sent from Everyday
 * Account". When the name changes, these objects become stale.
 */
const TYPES_WITH_ACCOUNT_NAME = ['PairedTransaction'];

const GROUPS = {
  account: {
    fields: [
      'accounts',
      'incomeAccounts',
      'defaultSavingsPlanSourceAccount',
      'transactionAmountSum',
      'spendingByCategories',
      'debtPaydownMonthlyDetails',
      'debtPaydownHistoricalProgress',
      'transactionHistory',
      'netWorth',
      'debt',
      'masterAccounts',
      'challenges',
    ],
    nodes: ['Account'],
    types: ['MasterAccount', ...TYPES_WITH_ACCOUNT_NAME],
    extra(cache) {
      invalidateFinancialReview(cache);
      // `asset` is stale, too, because an asset's equity depends on the balance of its loan.
      invalidateRootFields(cache, 'asset', 'linkedInstitutionIds');
    },
  },
  asset: {
    fields: ['netWorth'],
    extra: (cache) => invalidateRootFields(cache, 'asset'),
  },
  balanceAlert: { fields: ['balanceAlerts'], nodes: ['BalanceAlert'] },
  creditScore: { fields: ['hasActivatedCreditScore', 'experianSubscription'] },
  feeRefund: {
    fields: ['refundableTransactions', 'protection', 'carvolinSavings'],
    nodes: ['FeeRefundRequest'],
  },
  subscription: {
    fields: [
      'protection',
      'carvolinSavings',
      'subscription',
      'subscriptions',
      'subscriptionCalendarItems',
      'upcomingSubscriptionCharges',
      'recurringRoundup',
      'subscriptionGroupCounts',
      'monthlySubscriptionsCost',
      'monthlyBillsCost',
      'monthlyBillsSubscriptionsSpending',
      'liabilityAccountSubscriptions',
      'userInquiries',
      'allServices',
      'cancellableSubscriptions',
      'transactionsWithoutSubscriptions',
      // Insurance quotes are compared with the user's current insurance bill, so they become stale,
      // too.
      'trellisQuotes',
      'alerts',
    ],
  },
  transactionCategory: {
    fields: [
      'transactionAmountSum',
      'spendingByCategories',
      'debtPaydownMonthlyDetails',
      'debtPaydownHistoricalProgress',
      'transactionHistory',
      'transactionCategories',
      'recentlyUsedCategories',
      'notRecentlyUsedCategories',
    ],
    nodes: ['TransactionCategory'],
    extra: invalidateCategoryTransactions,
  },
  transactionAggregations: {
    fields: [
      ...SPENDING_FIELDS,
      ...WATCH_LIST_FIELDS,
      ...WATCH_LIST_SEARCH_FIELDS,
      'transactionsCount',
      'debtPaydownMonthlyDetails',
      'debtPaydownHistoricalProgress',
      'challenges',
      // The goals become stale, too, because they show how much the user can save with their
      // current income and spending.
      'financialGoalFeature',
    ],
    extra(cache) {
      invalidateSums(cache);
      invalidateFinancialReview(cache);
    },
  },
  /**
   * Renaming a transaction can change the most frequent merchants, because the service groups
   * transactions by their displayed name.
   */
  transactionName: { fields: ['frequentNonSubscriptionTransactions'] },
  transactionTag: {
    fields: [
      'transactionTags',
      'transactionTag',
      'recentlyUsedTags',
      'notRecentlyUsedTags',
      'spendingByTransactionTags',
      'transactions',
      'subscription',
    ],
  },
  debtPaydownPlan: {
    fields: ['debtPaydownMonthlyDetails', 'debtPaydownHistoricalProgress', 'debtPaydownDebtSignal'],
  },
  transactionList: {
    fields: [
      'transactions',
      'transactionsTimeline',
      'transactionsWithoutSubscriptions',
      'subscription',
      'subscriptionCalendarItems',
      'upcomingSubscriptionCharges',
      'monthlyBillsSubscriptionsSpending',
    ],
    extra: (cache) => invalidateRootNodesOfType(cache, 'Transaction', HISTORY_FIELDS),
  },
  trellisQuotes: { fields: ['trellisQuotes'] },
  velmorLoans: { fields: ['velmorLoans'] },
  budget: {
    fields: [
      'transactionAmountSum',
      'hasActivatedBudget',
      'budgetPlan',
      'userJourney',
      'firstBudgetPlan',
      'billPayments',
      'spendHistoryAndDefaultSavingsTargetForBudgetActivation',
    ],
  },
  income: { fields: ['shouldShowManualIncome', 'medianMonthlyIncome', 'amountEarned'] },
  badges: { fields: ['badgeItems'] },
  notifications: { fields: ['badgeItems', 'feedEvents', 'notificationFeedEvents'] },
  /**
   * The user's household. Payment methods become stale, too, because they include the cards of a
   * partner who shares the household.
   */
  organization: { fields: ['organization', 'paymentMethods', 'defaultPaymentMethod'] },
  /** Data that contains copies of the user's name and email address. */
  profile: { fields: ['organization'], types: ['FormInputFieldV2'] },
  protection: {
    fields: ['protection', 'carvolinSavings', 'refundableTransactions', 'waysToSave'],
  },
  savingsPlan: {
    fields: ['accounts', 'hasActivatedSmartSavings', 'savingsPlanAccounts', 'netWorth', 'hysa'],
    nodes: ['Account', 'SavingsPlan'],
    types: TYPES_WITH_ACCOUNT_NAME,
  },
  transactionRule: {
    fields: [
      'transactionRules',
      'ruleTransactions',
      'transactionRulesNameIsSearchResults',
      'duplicateMatchRulesTransactionRule',
    ],
    // Marks the rules inside transactions as stale, too, because each transaction contains the
    // rules that have changed it.
    types: ['TransactionRule'],
  },
  billNegotiation: { fields: ['hasBillNegotiation', 'recentAddress', 'negotiableSubscriptions'] },
  phoneNumber: { fields: ['mobile_phone_number'] },
  financialGoals: {
    fields: [
      'financialGoalFeature',
      'accounts',
      'hasActivatedSmartSavings',
      'cohort',
      'userJourney',
    ],
  },
  defaultSavingsPlanSourceAccount: { fields: ['defaultSavingsPlanSourceAccount'] },
  spendLimit: { fields: ['spendLimit'] },
  products: { fields: ['products'] },
  challenges: { fields: ['challenges'] },
  watchList: { fields: WATCH_LIST_FIELDS },
  userAttributes: { fields: ['attributes', 'userJourney'] },
  financialReview: { fields: [], extra: invalidateFinancialReview },
  userJourney: { fields: ['userJourney'] },
} satisfies Record<string, Group>;

export type InvalidationGroup = keyof typeof GROUPS;

/** Marks groups of cached data as stale. Screens that show the data load it again. */
export function invalidate(cache: Cache, ...names: InvalidationGroup[]): void {
  const groups = names.map((name): Group => GROUPS[name]);
  // Runs first, because `extra` finds its objects through fields that are removed below.
  for (const { extra } of groups) extra?.(cache);
  invalidateViewerFields(cache, new Set(groups.flatMap(({ fields }) => fields)));
  for (const { nodes = [], types = [] } of groups) {
    for (const typename of nodes) invalidateRootNodesOfType(cache, typename);
    for (const typename of types) cache.invalidate(typename);
  }
}
