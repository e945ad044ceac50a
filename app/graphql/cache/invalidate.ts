import type { Cache } from '@urql/exchange-graphcache';
import { getViewerFields } from './getViewerFields';
import { getViewerKey } from './getViewerKey';
import { invalidateFinancialReview } from './invalidateFinancialReview';
import { invalidateRootFields } from './invalidateRootFields';
import { invalidateRootNodesOfType } from './invalidateRootNodesOfType';
import { invalidateSums } from './invalidateSums';
import { invalidateViewerFields } from './invalidateViewerFields';

interface Group {
  /** Fields of the viewer. Every set of arguments with which one was asked for becomes stale. */
  fields: readonly string[];
  /** Objects of these types that were fetched by id become stale as a whole. */
  nodes?: readonly string[];
  /** Objects of these types become stale wherever they hang. */
  types?: readonly string[];
  extra?: (cache: Cache) => void;
}

/** The arguments by which a list of transactions depends on their categories. */
const BY_CATEGORY = ['transactionCategoryIds', 'categories', 'metaCategory'];

const invalidateCategoryTransactions = (cache: Cache): void =>
  getViewerFields(cache).forEach(({ fieldName, fieldKey, arguments: args }) => {
    if (fieldName === 'transactions' && args && BY_CATEGORY.some((name) => name in args)) {
      cache.invalidate(getViewerKey(cache), fieldKey);
    }
  });

/** What the service adds up or picks out of the transactions of a period. */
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

/** What a transaction says of the others at its merchant, and the charge that they make up. */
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

/** The other side of a transfer is called by its account, and that of a goal by the goal. */
const CALLED_BY_ACCOUNT = ['PairedTransaction'];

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
    types: ['MasterAccount', ...CALLED_BY_ACCOUNT],
    extra(cache) {
      invalidateFinancialReview(cache);
      // A loan's balance is part of its asset's equity.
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
      // They say what is saved compared with the insurance bill of today.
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
      // What a household can put aside follows from what it earned and spent.
      'financialGoalFeature',
    ],
    extra(cache) {
      invalidateSums(cache);
      invalidateFinancialReview(cache);
    },
  },
  /** Places are told apart by the name that is shown. */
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
  /** A partner's cards leave with them. */
  organization: { fields: ['organization', 'paymentMethods', 'defaultPaymentMethod'] },
  /** What repeats the user's name and address. */
  profile: { fields: ['organization'], types: ['FormInputFieldV2'] },
  protection: {
    fields: ['protection', 'carvolinSavings', 'refundableTransactions', 'waysToSave'],
  },
  savingsPlan: {
    fields: ['accounts', 'hasActivatedSmartSavings', 'savingsPlanAccounts', 'netWorth', 'hysa'],
    nodes: ['Account', 'SavingsPlan'],
    types: CALLED_BY_ACCOUNT,
  },
  transactionRule: {
    fields: [
      'transactionRules',
      'ruleTransactions',
      'transactionRulesNameIsSearchResults',
      'duplicateMatchRulesTransactionRule',
    ],
    // A transaction lists those that have changed it.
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

/** Makes groups of cached data stale: the screens that show them ask the service again. */
export function invalidate(cache: Cache, ...names: InvalidationGroup[]): void {
  const groups = names.map((name): Group => GROUPS[name]);
  // These find their objects through fields that are about to go.
  for (const { extra } of groups) extra?.(cache);
  invalidateViewerFields(cache, new Set(groups.flatMap(({ fields }) => fields)));
  for (const { nodes = [], types = [] } of groups) {
    for (const typename of nodes) invalidateRootNodesOfType(cache, typename);
    for (const typename of types) cache.invalidate(typename);
  }
}
