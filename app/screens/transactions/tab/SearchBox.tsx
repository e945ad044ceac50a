/*
 * Renders the search field of the transaction list with its filter button, and passes queries to
 * the caller through `onQueryChange`. The bulk edit store and a shared animation value decide
 * whether the field is visible. It stays mounted while collapsed, so its text is not lost.
 */
import { memo, type Ref } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  HeaderSearchInput,
  type SearchFieldHandle,
  useInertRef,
} from '~/component-library';
import { useBulkEditAnimations } from '~/components/transactions/bulkEdit/useBulkEditAnimations';
import { useBulkEditTransactionsStore } from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Props {
  ref: Ref<SearchFieldHandle>;
  initialValue: string | null;
  isLoading: boolean;
  onQueryChange: (query: string | null) => void;
}

/** The height of the search field and of the space below it, in pixels. */
const HEIGHT = 76;

const openFilters = (): void =>
  void openModal(Route.TransactionsList_FilterSort, {
    mode: 'filter',
    formArea: 'transactionDetails',
    screenName: 'transactions',
  });

/**
 * Shows the search field. Collapses while the user selects transactions, to make room for the list.
 */
export const SearchBox = memo(function SearchBox({
  ref,
  initialValue,
  isLoading,
  onQueryChange,
}: Props) {
  const { bulkEditTransition } = useBulkEditAnimations();
  const isHidden = useBulkEditTransactionsStore(({ isInBulkEditMode }) => isInBulkEditMode);
  // The transition value scales both height and opacity. At 1 the box is 76 pixels high, at 0.5 it
  // is 38 pixels high and half transparent, and at 0 it takes no space.
  const collapse = useAnimatedStyle(() => ({
    height: HEIGHT * bulkEditTransition.get(),
    opacity: bulkEditTransition.get(),
  }));
  // The height follows the animation, but touches and screen readers are shut out as soon as
  // `isHidden` is true. The inner box keeps its full height, so the field is clipped instead of
  // squeezed.
  return (
    <BoxAnimated
      overflow="hidden"
      style={collapse}
      aria-hidden={isHidden}
      pointerEvents={isHidden ? 'none' : 'auto'}
    >
      <Box ref={useInertRef(isHidden)} height={HEIGHT} ph={2}>
        <HeaderSearchInput
          ref={ref}
          variant="clear"
          placeholder="Search my transactions"
          initialValue={initialValue ?? ''}
          isLoading={isLoading}
          onQueryChange={onQueryChange}
          onFilterPress={openFilters}
        />
      </Box>
    </BoxAnimated>
  );
});
