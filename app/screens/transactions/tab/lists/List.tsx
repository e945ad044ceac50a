import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useListRefresh } from '~/component-library';
import { SCROLLVIEW_KEYBOARD_PROPS } from '~/config/SCROLLVIEW_KEYBOARD_PROPS';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import type { FragmentType } from '~/graphql/getFragment';
import { useBulkEdit } from '~/components/transactions/bulkEdit/useBulkEdit';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import type { TransactionRow_TransactionFragmentDoc } from '~/components/transactions/row/TransactionRow.generated';
import { ITEM_HEIGHT } from '~/components/transactions/swipeList/transactionListMetrics';
import { useSwipeList } from '~/components/transactions/swipeList/useSwipeList';
import { useSwipeRowManager } from '~/components/transactions/swipeList/useSwipeRowManager';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { BULK_EDIT_MENU_SPACE } from '../BULK_EDIT_MENU_SPACE';
import { useSwipeEducation } from '../../tutorial/useSwipeEducation';
import { getSectionsWithSpecialRows } from './getSectionsWithSpecialRows';
import type { GoalTemplate } from './GoalTemplate';
import { ListTransactionRow } from './ListTransactionRow';
import { SpecialRowView } from './SpecialRowView';
import { type ListRow, toListRows } from './toListRows';
import { TransactionListSectionHeader } from './TransactionListSectionHeader';
import { TransactionsScreenFooter } from './TransactionsScreenFooter';
import { useDrawDistance } from './useDrawDistance';

export type ListedTransaction = { id: string; date: string } & FragmentType<
  typeof TransactionRow_TransactionFragmentDoc
>;

interface Props {
  transactions: readonly ListedTransaction[];
  /**
   * True after the filters have changed, until the new transactions have loaded. During this time,
   * the list keeps its previous order and totals.
   */
  isOutdated: boolean;
  hasWaitingAccount: boolean;
  onRefresh: () => void;
  isRefreshing: boolean;
  /** Loads the next page. Null if there is none. */
  paginate: (() => void) | null;
  paginating: boolean;
  hasPagingFailed: boolean;
  showFinancialGoalsActivationFromTxns: boolean;
  goalTemplate?: GoalTemplate | null | undefined;
  /** Called with the approximate index of the first visible transaction. */
  onTransactionSeen: (place: number) => void;
}

type Row = ListRow<ListedTransaction>;

export const KEY_EXTRACTOR = ({ id }: { id: string }): string => id;

const getType = ({ type }: Row) => type;

// Turns off `maintainVisibleContentPosition`, so that the list starts at the top after a new search
// or sort order.
const STAY_IN_PLACE = { disabled: true };

/** How many pixels the user must scroll before `onTransactionSeen` is called again. */
const SEEN_STEP = 10 * ITEM_HEIGHT;

/**
 * How far before the end the next page loads, as a multiple of the list's visible height. With a
 * smaller distance, fast scrolling would reach the end before the page has loaded.
 */
const LOAD_AHEAD = 2;

/** How many transactions beyond the visible ones are loaded while the user does not scroll. */
const READY_AHEAD = 150;

/** Renders enough rows for a whole screen at once. By default, the list renders two at a time. */
const FIRST_ROWS = { initialDrawBatchSize: 12 };

/** Time without scrolling after which more transactions are loaded in advance. */
const AT_REST_MS = 300;

const CAMPAIGNS = <ContentCardWrapper placement="Transactions_1" mh={2} mt={2} />;

/**
 * Lists the transactions that match the filters. Groups them by month, unless they are sorted by
 * amount.
 */
export const List = memo(function List({
  transactions,
  isOutdated,
  hasWaitingAccount,
  onRefresh,
  isRefreshing,
  paginate,
  paginating,
  hasPagingFailed,
  showFinancialGoalsActivationFromTxns,
  goalTemplate,
  onTransactionSeen,
}: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  const lastSeen = useRef(0);
  const scrolledAt = useRef(0);
  const drawDistance = useDrawDistance(list);
  const refresh = useListRefresh({ refreshing: isRefreshing, onRefresh }, CAMPAIGNS);
  const swipeListRef = useSwipeList();
  const { getOpenRowId } = useSwipeRowManager();
  const applied = useTransactionsListFilterSort('transactionDetails', 'applied');
  const filters = useKeptWhile(isOutdated, applied);
  const education = useSwipeEducation();
  const {
    isInBulkEditMode,
    showBulkEditEducation,
    enterBulkEditMode,
    selectTransaction,
    dismissBulkEditEducation,
  } = useBulkEdit();
  const { bottom } = useSafeAreaInsets();
  const aboveMenu = useMemo(() => ({ paddingBottom: BULK_EDIT_MENU_SPACE + bottom }), [bottom]);
  const { sort, query: searchQuery } = filters;

  const rows = useMemo(
    () =>
      toListRows(
        getSectionsWithSpecialRows({
          transactions,
          sort,
          hasWaitingAccount,
          showFinancialGoalsActivationFromTxns,
          showBulkEditEducation,
          isInBulkEditMode,
        }),
      ),
    [
      transactions,
      sort,
      hasWaitingAccount,
      showFinancialGoalsActivationFromTxns,
      showBulkEditEducation,
      isInBulkEditMode,
    ],
  );

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [filters]);

  useEffect(() => {
    const seen = (lastSeen.current * SEEN_STEP) / ITEM_HEIGHT;
    const isReady = transactions.length - seen > READY_AHEAD;
    if (!paginate || hasPagingFailed || isReady) return undefined;
    // Waits until the user stops scrolling, because loading more transactions makes scrolling
    // jerky.
    const request = requestIdleCallback(() => {
      if (Date.now() - scrolledAt.current > AT_REST_MS) paginate();
    });
    return () => cancelIdleCallback(request);
  }, [paginate, hasPagingFailed, transactions]);

  const shownEducation = education.showEducation ? education : undefined;
  const renderItem = useCallback(
    ({ item }: { item: Row }) => {
      if (item.type === 'header') {
        return (
          <TransactionListSectionHeader
            // Keeps `FlashList` from reusing the header for another month. Otherwise, the app would
            // request that month's total twice.
            key={item.id}
            sectionKey={item.id}
            filters={filters}
            transactions={item.section.data}
            query={searchQuery}
          />
        );
      }
      if (item.type === 'special') {
        return (
          <SpecialRowView
            type={item.row.specialRowType}
            goalTemplate={goalTemplate}
            dismissBulkEditEducation={dismissBulkEditEducation}
          />
        );
      }
      return (
        <ListTransactionRow
          transaction={item.transaction}
          isLast={item.isLast}
          searchedByName={searchQuery}
          swipeListRef={swipeListRef}
          education={item.isSecond ? shownEducation : undefined}
          isInBulkEditMode={isInBulkEditMode}
          enterBulkEditMode={enterBulkEditMode}
          selectTransaction={selectTransaction}
        />
      );
    },
    [
      filters,
      searchQuery,
      goalTemplate,
      dismissBulkEditEducation,
      swipeListRef,
      shownEducation,
      isInBulkEditMode,
      enterBulkEditMode,
      selectTransaction,
    ],
  );

  const handleScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      scrolledAt.current = Date.now();
      if (getOpenRowId() !== null) swipeListRef.current.closeAllOpenRows();
      // Estimates which transaction is at the top. Asking the list for its visible rows would take
      // much longer.
      const screen = Math.max(0, Math.floor(nativeEvent.contentOffset.y / SEEN_STEP));
      if (screen === lastSeen.current) return;
      lastSeen.current = screen;
      onTransactionSeen((screen * SEEN_STEP) / ITEM_HEIGHT);
    },
    [getOpenRowId, swipeListRef, onTransactionSeen],
  );

  return (
    <FlashList
      ref={list}
      {...SCROLLVIEW_KEYBOARD_PROPS}
      {...refresh}
      data={rows}
      renderItem={renderItem}
      keyExtractor={KEY_EXTRACTOR}
      contentContainerStyle={isInBulkEditMode ? aboveMenu : undefined}
      getItemType={getType}
      drawDistance={drawDistance}
      overrideProps={FIRST_ROWS}
      maintainVisibleContentPosition={STAY_IN_PLACE}
      onScroll={handleScroll}
      onEndReached={hasPagingFailed ? undefined : paginate}
      onEndReachedThreshold={LOAD_AHEAD}
      ListFooterComponent={
        <TransactionsScreenFooter
          isLoadingNextPage={paginating}
          hasMore={paginate !== null}
          onRetry={hasPagingFailed ? paginate : null}
        />
      }
    />
  );
});
