/*
 * Turns the filters being edited into a list of rows, each with a name, its current value as text
 * and a handler that opens an editing screen. The values and updaters come from
 * `useTransactionsListFilterScreen`. A handler passes the current value and the matching updater
 * to the screen it opens, so an edit comes back through the updater and not through a result of
 * this hook.
 */
import type { IconName } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { Opener } from '~/navigation/helpers/RouteParams';
import { navigateToTransactionsListFilterByTag } from '../filterBy/navigateToTransactionsListFilterByTag';
import type { useTransactionsListFilterScreen } from './useTransactionsListFilterScreen';

export interface FilterOption {
  /** The filter's name. */
  description: string;
  descriptionPosition: 'top';
  /** The filter's current value. */
  label: string;
  icon: IconName;
  indicator: 'chevronRight';
  /** Whether to leave out the filter on the screen of a category, where it is already set. */
  hideForCategoryFilterSort?: boolean;
  onPress: () => void;
}

/**
 * `as const` keeps the literal types 'top' and 'chevronRight'; plain strings would not fit
 * `FilterOption`.
 */
const COMMON = { descriptionPosition: 'top', indicator: 'chevronRight' } as const;

type Editing = ReturnType<typeof useTransactionsListFilterScreen>;

/**
 * Derived from the hook's return type, so renaming one of these fields there is a compile error
 * here.
 */
type Options = Pick<
  Editing,
  | 'labels'
  | 'transactionsListFilterSort'
  | 'updateAccountIds'
  | 'updateCategoryIds'
  | 'updateTransactionTagIds'
  | 'updateDatesFilter'
  | 'updateTransactionType'
  | 'updateAmountFilter'
>;

/** Returns the filters that the user changes on a separate screen, for example the dates. */
export function useFilterOptions({
  labels,
  transactionsListFilterSort: filters,
  updateAccountIds,
  updateCategoryIds,
  updateTransactionTagIds,
  updateDatesFilter,
  updateTransactionType,
  updateAmountFilter,
}: Options): FilterOption[] {
  const { accountIds, categoryIds, transactionTagIds, dates, datesFilter, transactionType } =
    filters;
  // Binds a route to its params and returns the press handler. Nothing opens until the press, and
  // the params are those of the render that made the handler.
  const open: Opener<() => void> =
    (route, ...params) =>
    () =>
      void openModal(route, ...params);
  // The array order is the order of the options. The dates option turns 'All dates' into 'All',
  // the text that accounts, categories and tags use when nothing is selected; other values, such
  // as 'Last month', pass unchanged.
  return [
    {
      ...COMMON,
      description: 'Financial Accounts',
      label: labels.accounts,
      icon: 'accountBalance',
      onPress: open(Route.AppModal_TransactionsListFilterByAccount, {
        accountIds,
        updateAccountIds,
      }),
    },
    {
      ...COMMON,
      description: 'Categories',
      label: labels.category,
      icon: 'shapes',
      hideForCategoryFilterSort: true,
      onPress: open(Route.AppModal_TransactionsListFilterByCategory, {
        categoryIds,
        updateCategoryIds,
      }),
    },
    {
      ...COMMON,
      description: 'Tags',
      label: labels.transactionTags,
      icon: 'tag',
      hideForCategoryFilterSort: true,
      // Goes through a helper instead of `open`, but hands over the same pair: the current ids and
      // their updater.
      onPress: () =>
        navigateToTransactionsListFilterByTag({ transactionTagIds, updateTransactionTagIds }),
    },
    {
      ...COMMON,
      description: 'Dates',
      label: labels.dates === 'All dates' ? 'All' : labels.dates,
      icon: 'calendarToday',
      onPress: open(Route.AppModal_TransactionsListFilterByDate, {
        dates,
        datesFilter,
        updateDatesFilter,
      }),
    },
    {
      ...COMMON,
      description: 'Transaction Type',
      label: labels.transactionType,
      icon: 'compareArrows',
      onPress: open(Route.AppModal_TransactionsListFilterByTransactionType, {
        transactionType,
        updateTransactionType,
      }),
    },
    {
      ...COMMON,
      description: 'Amount',
      label: labels.amounts,
      icon: 'moneyStack',
      onPress: open(Route.AppModal_TransactionsListFilterByAmount, {
        amountFilter: filters.amount,
        updateAmountFilter,
      }),
    },
  ];
}
