/*
 * Flattens transactions or sections into one array of header and transaction items, and renders it
 * in one of two ways. Normally a `FlashList` shows the items, reuses rows and handles scrolling.
 * With `autoAdjustHeight`, plain boxes show them all. Both ways share `renderItem`, which picks a
 * header, a read-only row or a swipeable row. Swipeable rows receive `swipeListRef`, through which
 * the list closes them when it scrolls.
 */
import { FlashList } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useCallback, useMemo, useState } from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  RefreshControlProps,
  StyleProp,
  ViewStyle,
} from 'react-native';
import { Box, type ColorName } from '~/component-library';
import { SCROLLVIEW_KEYBOARD_PROPS } from '~/config/SCROLLVIEW_KEYBOARD_PROPS';
import { TransactionRow, type TransactionRowProps } from '../row/TransactionRow';
import { SwipeableTransactionRow } from './SwipeableTransactionRow';
import { type ListItem, toListItems, type TransactionSection } from './toListItems';
import { useSwipeList } from './useSwipeList';
import { useSwipeRowManager } from './useSwipeRowManager';

type ListedTransaction = TransactionRowProps['transaction'] & { id: string };

interface Props<Item extends ListedTransaction, Section extends TransactionSection<Item>> {
  transactions: readonly Item[];
  /** If set, the list shows these sections instead of `transactions`. */
  sections?: readonly Section[] | undefined;
  /**
   * Without it, the header items stay in the list but render nothing.
   */
  renderSectionHeader?: ((info: { section: Section }) => ReactNode) | undefined;
  stickySectionHeadersEnabled?: boolean | undefined;
  /**
   * Should be the same function in every render, because a new one makes `items` be built again.
   */
  keyExtractor?: ((transaction: Item) => string) | undefined;
  backgroundColor?: ColorName | undefined;
  searchedByName?: string | null | undefined;
  /** If true, the rows do not react to presses or swipes. */
  readOnly?: boolean | undefined;
  /** Fills the height of the parent, and scrolls only if the rows need more space. */
  fillParentSpace?: boolean | undefined;
  /**
   * Makes the list exactly as high as its content, for use on a scrolling page. All rows are
   * rendered at once.
   */
  autoAdjustHeight?: boolean | undefined;
  /**
   * If set, this overrides the choice that the list makes from its measured heights.
   */
  scrollEnabled?: boolean | undefined;
  ListHeaderComponent?: ReactElement | null | undefined;
  ListFooterComponent?: ReactElement | null | undefined;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onScroll?: ((event: NativeSyntheticEvent<NativeScrollEvent>) => void) | undefined;
  scrollEventThrottle?: number | undefined;
  onRefresh?: (() => void) | undefined;
  refreshing?: boolean | undefined;
  refreshControl?: ReactElement<RefreshControlProps> | undefined;
  initialNumToRender?: number | undefined;
}

const getId = ({ id }: ListedTransaction) => id;

/**
 * Stretches the content to at least the height of the list when there are few rows.
 */
const FILLING: ViewStyle = { flexGrow: 1 };

/** A list of transactions. Swiping a row shows the buttons for editing the transaction. */
export function SwipeableTransactionListView<
  Item extends ListedTransaction,
  Section extends TransactionSection<Item> = TransactionSection<Item>,
>({
  transactions,
  sections,
  renderSectionHeader,
  stickySectionHeadersEnabled = true,
  keyExtractor = getId,
  backgroundColor = 'qz-color-fill-default',
  searchedByName,
  readOnly = false,
  fillParentSpace = true,
  autoAdjustHeight = false,
  scrollEnabled,
  ListHeaderComponent,
  ListFooterComponent,
  contentContainerStyle,
  onScroll,
  scrollEventThrottle = 16,
  onRefresh,
  refreshing = false,
  refreshControl,
  initialNumToRender,
}: Props<Item, Section>) {
  const swipeListRef = useSwipeList();
  const { getOpenRowId } = useSwipeRowManager();
  // Both heights stay 0 until the first layout, so a list that fills its parent starts without
  // scrolling. Later, content of 900 px in a list of 600 px scrolls, while content of 500 px does
  // not.
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  const items = useMemo(
    () => toListItems<Item, Section>(transactions, sections, keyExtractor),
    [transactions, sections, keyExtractor],
  );
  // Sticky headers are given by their positions in `items`. A header, two transactions and another
  // header give [0, 3].
  const headers = useMemo(
    () => items.flatMap((item, index) => (item.type === 'header' ? [index] : [])),
    [items],
  );

  // Keeps its identity until one of the dependencies changes, so that other renders, such as those
  // after a height is measured, do not hand the list a new function.
  const renderItem = useCallback(
    ({ item }: { item: ListItem<Item, Section> }) =>
      item.type === 'header' ? (
        <>{renderSectionHeader?.({ section: item.section })}</>
      ) : readOnly ? (
        <TransactionRow
          transaction={item.transaction}
          hasBorder={!item.isLast}
          backgroundColor={backgroundColor}
          readOnly
          isIconPressable={false}
        />
      ) : (
        <SwipeableTransactionRow
          rowKey={item.key}
          transaction={item.transaction}
          hasBorder={!item.isLast}
          backgroundColor={backgroundColor}
          searchedByName={searchedByName}
          swipeListRef={swipeListRef}
        />
      ),
    [renderSectionHeader, backgroundColor, searchedByName, readOnly, swipeListRef],
  );

  // Must stay below the hooks, which have to run in every render. The props for scrolling,
  // refreshing and sticky headers have no effect here, because the page around the list does the
  // scrolling.
  if (autoAdjustHeight) {
    return (
      <Box style={contentContainerStyle}>
        {ListHeaderComponent}
        {items.map((item) => (
          <Box key={item.key}>{renderItem({ item })}</Box>
        ))}
        {ListFooterComponent}
      </Box>
    );
  }

  // Leaves out props that are not set, instead of passing them as undefined. An
  // `initialNumToRender` of 0 also counts as not set.
  const optional = {
    ...(onRefresh && { onRefresh }),
    ...(refreshControl && { refreshControl }),
    ...(initialNumToRender && {
      overrideProps: { initialDrawBatchSize: initialNumToRender },
    }),
  };

  return (
    <FlashList
      {...SCROLLVIEW_KEYBOARD_PROPS}
      {...optional}
      data={items}
      renderItem={renderItem}
      keyExtractor={(item) => item.key}
      getItemType={(item) => item.type}
      stickyHeaderIndices={stickySectionHeadersEnabled ? headers : []}
      scrollEnabled={scrollEnabled ?? (!fillParentSpace || contentHeight > height)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
      contentContainerStyle={[fillParentSpace && FILLING, contentContainerStyle]}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={ListFooterComponent}
      refreshing={refreshing}
      scrollEventThrottle={scrollEventThrottle}
      onScroll={(event) => {
        // Scroll events come often, so the rows are asked to close only while one is open. The
        // caller's `onScroll` runs either way.
        if (getOpenRowId() !== null) swipeListRef.current.closeAllOpenRows();
        onScroll?.(event);
      }}
    />
  );
}
