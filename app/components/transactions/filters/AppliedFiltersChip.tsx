/*
 * Shows the number of applied filters as a chip that floats over a transaction list, and opens the
 * filter screen when pressed. The same area and visibility flags go to the count and to the
 * screen, so both work from the same settings. The chip passes no filters to the screen.
 */
import { Box, Chip } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { shouldUseDateFilter } from './shouldUseDateFilter';
import type { FormArea, TransactionListFilters } from './TransactionListFilters';
import { useAppliedFilterCount } from './useAppliedFilterCount';

interface Props {
  appliedFilterSort: TransactionListFilters;
  /** In px. */
  bottomOffset?: number | undefined;
  formArea?: FormArea | undefined;
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
}

/**
 * A floating button at the bottom of a list. It shows how many filters apply, and opens the screen
 * for changing them.
 */
export function AppliedFiltersChip({
  appliedFilterSort,
  bottomOffset = 16,
  formArea = 'transactionDetails',
  showIgnoredFilter = true,
  showTaxDeductibleFilter = true,
}: Props) {
  // This hook has to run before the early return below, since React requires the same hooks on
  // every render.
  const count = useAppliedFilterCount({
    appliedFilterSort,
    formArea,
    showIgnoredFilter,
    showTaxDeductibleFilter,
    useDateFilterInCount: shouldUseDateFilter({ appliedFilterSort, formArea }),
  });
  if (!count) return null;
  // The outer box spans the full width to center the chip. With `box-none` it takes no touches
  // itself, so the list beside the chip still responds.
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      alignItems="center"
      pointerEvents="box-none"
      style={{ bottom: bottomOffset }}
    >
      <Box shadow="shadow12" borderRadius="qz-dimension-border-radius-round">
        <Chip
          variant="primary"
          label={`${count} ${count === 1 ? 'Filter' : 'Filters'} Applied`}
          onPress={() =>
            void openModal(Route.TransactionsList_FilterSort, {
              mode: 'filter',
              formArea,
              showIgnoredFilter,
              showTaxDeductibleFilter,
              screenName: 'transactions',
            })
          }
        />
      </Box>
    </Box>
  );
}
