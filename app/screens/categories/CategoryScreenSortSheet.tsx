/*
 * Lists the sort orders for the transactions of the category screen and marks the current one with
 * color, a check and the selected state. A press applies the order at once and closes the sheet,
 * so there is no separate confirmation.
 */
import { Box, ContentRow } from '~/component-library';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import { SORT_OPTIONS } from '~/components/transactions/filters/SORT_OPTIONS';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { SORT_LABELS } from './page/list/SORT_LABELS';

export function CategoryScreenSortSheet({ onRequestClose }: { onRequestClose: () => void }) {
  const { sort } = useTransactionsListFilterSort('categoryScreen', 'applied');
  return (
    <Box pb={2}>
      {SORT_OPTIONS.map(({ value }, index) => (
        <ContentRow
          key={value}
          label={{
            text: `${SORT_LABELS[value].by}: ${SORT_LABELS[value].order}`,
            color: value === sort ? 'qz-color-text-brand-bold' : undefined,
          }}
          indicator={value === sort && { name: 'check', color: 'qz-color-icon-brand-bold' }}
          accessibilityState={{ selected: value === sort }}
          border={index < SORT_OPTIONS.length - 1}
          onPress={() => {
            // Writes to the same screen key and "applied" state that the hook above reads. If the
            // two differed, the mark would not follow the choice.
            setTransactionsListFilterSort('categoryScreen', 'applied', { sort: value });
            onRequestClose();
          }}
        />
      ))}
    </Box>
  );
}
