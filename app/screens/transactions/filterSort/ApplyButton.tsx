/*
 * Copies the form area's temporary filters and sort order to the applied ones, reports the change
 * for analytics and closes the modal. The store is read at the moment of the press, so the
 * component applies the latest edits without subscribing to them. Clearing is left to the parent
 * through onPressClear.
 */
import { Box, Button, Link } from '~/component-library';
import { determineListType } from '~/components/transactions/filters/determineListType';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import { trackTransactionListSortFilteredUpdated } from '~/components/transactions/filters/trackTransactionListSortFilteredUpdated';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { FilterSortParams } from './FilterSortParams';

interface Props extends Pick<FilterSortParams, 'formArea' | 'screenName' | 'listType'> {
  onPressClear: () => void;
}

/**
 * The buttons below the filter tab and the sort tab. Changes reach the list only when the user
 * presses "Apply".
 */
export function ApplyButton({ formArea, screenName, listType, onPressClear }: Props) {
  const closeModal = useCloseModal();
  const apply = () => {
    // Has to be read before the write below, because the comparison and the report need the
    // previously applied values.
    const { applied, temporary } = transactionsListFilterSort.getState()[formArea];
    // The empty filters come first, so a key that temporary lacks gets its empty value, and a key
    // that it has wins.
    setTransactionsListFilterSort(formArea, 'applied', {
      ...initializeEmptyTransactionListFilters(),
      ...temporary,
    });
    // Pressing "Apply" without a change still writes and closes, but reports nothing.
    if (!equalByValue(applied, temporary)) {
      trackTransactionListSortFilteredUpdated({
        listType: listType ?? determineListType({ formArea, screenName }),
        listName: screenName ?? '',
        currentFiltersAndSort: applied,
        filtersAndSortToApply: temporary,
      });
    }
    void closeModal();
  };

  return (
    <Box
      bt={1}
      borderColor="qz-color-border-default"
      backgroundColor="qz-component-screenFooter-fill-primary"
      ph={3}
      pt={3}
      pb={6}
      alignItems="center"
    >
      <Box alignSelf="stretch" mb={2}>
        <Button label="Apply" width="full-width" onPress={apply} />
      </Box>
      <Link label="Clear Filters" onPress={onPressClear} />
    </Box>
  );
}
