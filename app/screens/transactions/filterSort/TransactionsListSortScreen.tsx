/*
 * Shows the sort orders as radio buttons and selects the one that the form area currently holds.
 * The list itself follows later, when ApplyButton copies the temporary values to the applied ones.
 */
import { ContentRowSelectable, ScrollBox } from '~/component-library';
import { SORT_OPTIONS } from '~/components/transactions/filters/SORT_OPTIONS';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';
import { useTransactionsListFilterSort } from './useTransactionsListFilterSort';

/** The sort tab of the modal that filters and sorts a list of transactions. */
export function TransactionsListSortScreen({ formArea }: { formArea: FormArea }) {
  // These two come from the hook, which is given formArea. They are not the store and the setter
  // of the same names that ApplyButton imports, and they take no form area.
  const { transactionsListFilterSort, setTransactionsListFilterSort } =
    useTransactionsListFilterSort(formArea);
  return (
    <ScrollBox flex={1} backgroundColor="qz-color-surface-default" accessibilityRole="radiogroup">
      {SORT_OPTIONS.map(({ label, value }, index) => (
        <ContentRowSelectable
          key={value}
          input="radio"
          label={label}
          border={index < SORT_OPTIONS.length - 1}
          formProps={{
            selected: transactionsListFilterSort.sort === value,
            // Passes the sort value alone; the filters chosen on the other tab must survive this
            // update.
            onPress: () => setTransactionsListFilterSort({ sort: value }),
          }}
        />
      ))}
    </ScrollBox>
  );
}
