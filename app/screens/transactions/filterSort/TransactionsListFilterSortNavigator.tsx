/*
 * Draws the modal's header above the filter and sort tabs, which the hook builds from the route
 * and returns as a component. The close button does nothing but close the modal, so temporary
 * changes are not copied to the applied filters on that path.
 */
import { Box, Icon, Pressable } from '~/component-library';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { FilterSortRoute } from './FilterSortParams';
import { useTransactionsListFilterSortNavigator } from './useTransactionsListFilterSortNavigator';

/** The modal that filters and sorts a list of transactions. */
export function TransactionsListFilterSortNavigator({ route }: { route: FilterSortRoute }) {
  const closeModal = useCloseModal();
  // The hook has to return the same component on each render, because React remounts the subtree
  // when a component's type changes, and the tabs would lose their local state.
  const { FiltersAndSortWrapper } = useTransactionsListFilterSortNavigator(route);
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <HomeScreenPseudoHeader
        title="Filter & Sort"
        titleColor="qz-color-text-default"
        headerColor="qz-component-screenNavigation-fill-tertiary"
        headerLeft={
          <Pressable
            ml={1}
            hitSlop={10}
            accessibilityLabel="Close"
            accessibilityHint="Press to close without applying anything"
            onPress={() => void closeModal()}
          >
            <Icon name="close" />
          </Pressable>
        }
      />
      <FiltersAndSortWrapper />
    </Box>
  );
}
