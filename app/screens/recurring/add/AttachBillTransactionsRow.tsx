/*
 * Shows one group of transactions as a checkbox row. A single transaction shows its amount, while
 * a larger group shows a chip with its count instead.
 */
import { Box, Chip, ContentRowSelectable, Row } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { TransactionGroup } from './ManualBillParams';

interface Props {
  transaction: TransactionGroup;
  selected: boolean;
  onSelect: () => void;
  onDeselect: () => void;
  /**
   * A row draws its border on top unless it's first, so a lone row would have none. This gives it
   * one below.
   */
  onlyItem: boolean;
  isFirst: boolean;
}

/**
 * The parent owns `selected`; a change only calls the callback that fits the current state.
 */
export const AttachBillTransactionsRow = ({
  transaction: { normalized_name: name, count, amount },
  selected,
  ...row
}: Props) => (
  <Box bt={row.isFirst ? 0 : 1} bb={row.onlyItem ? 1 : 0} borderColor="qz-color-border-default">
    <ContentRowSelectable
      input="checkbox"
      label={name}
      description={count === 1 && formatCurrency({ amount })}
      formProps={{ selected, onChange: selected ? row.onDeselect : row.onSelect }}
    />
    {count > 1 && (
      <Row ph={3} pb={2} mt={-1} pointerEvents="none">
        <Chip variant="informationalLight" label={`${count} Transactions`} />
      </Row>
    )}
  </Box>
);
