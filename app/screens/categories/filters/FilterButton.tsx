import { Icon, Pressable } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Props {
  /** Whether the user has limited the list to one kind of transaction, such as ignored ones. */
  showAdditionalFilters?: boolean | undefined;
  spendingTabMetaCategory?: string | null | undefined;
  isIgnoredCategory?: boolean | undefined;
  screenName?: string | undefined;
}

/** Opens the filters of a category, tag or merchant from the screen's header. */
export function FilterButton({
  showAdditionalFilters = false,
  spendingTabMetaCategory,
  isIgnoredCategory = false,
  screenName,
}: Props) {
  return (
    <Pressable
      flexDirection="row"
      borderRadius={16}
      pv={0.5}
      ph={showAdditionalFilters ? 1 : 0}
      hitSlop={8}
      accessibilityLabel="Filter & Sort"
      onPress={() =>
        void openModal(Route.TransactionsList_FilterSort, {
          mode: 'filter',
          formArea: 'categoryScreen',
          screenName,
          showIgnoredFilter: !spendingTabMetaCategory && !isIgnoredCategory,
          showTaxDeductibleFilter: !spendingTabMetaCategory,
        })
      }
    >
      <Icon name="filter" />
    </Pressable>
  );
}
