/*
 * Lets the user pick one transaction type from a list of radio rows. The route brings in the
 * current type and the function that receives the choice, and `useFilterTransactionsByType`
 * connects them to the rows and the "Done" button. The component keeps no state of its own.
 */
import { Box, ContentRowSelectable, ScrollBox } from '~/component-library';
import type { TransactionTypeFilter } from '~/components/transactions/filters/TransactionListFilters';
import { getTransactionTypeFilterOptions } from '../filterSort/getTransactionTypeFilterOptions';
import { ChooseButtonFooter } from './ChooseButtonFooter';
import type { FilterScreenProps } from './FilterScreenProps';
import { useFilterTransactionsByType } from './useFilterTransactionsByType';
import { useHeaderTitle } from './useHeaderTitle';

interface Params {
  transactionType: TransactionTypeFilter;
  /**
   * A function in the route's params, so the choice goes back to the screen that opened this one
   * without another navigation.
   */
  updateTransactionType: (type: TransactionTypeFilter) => void;
}

export function FilterTransactionsByTransactionType({
  route: { params },
  navigation,
}: FilterScreenProps<Params>) {
  useHeaderTitle(navigation, 'Transaction Type');
  const { transactionType, setTransactionType, handleClose } = useFilterTransactionsByType({
    formTransactionType: params.transactionType,
    updateTransactionType: params.updateTransactionType,
  });
  // Builds each option with its own `onPress`, which is why the setter is passed in here. An
  // option's `key` is the type it stands for, and the row whose key equals the current type is
  // selected. With three options, the first two get a border, as the footer draws its own line
  // above the button.
  const options = getTransactionTypeFilterOptions(setTransactionType);
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox flex={1} accessibilityRole="radiogroup">
        {options.map(({ key, label, description, onPress }, index) => (
          <ContentRowSelectable
            key={key}
            input="radio"
            label={label}
            description={description}
            border={index < options.length - 1}
            formProps={{ selected: key === transactionType, onPress }}
          />
        ))}
      </ScrollBox>
      <ChooseButtonFooter buttonLabelText="Done" handleClose={handleClose} pb={6} />
    </Box>
  );
}
