/*
 * Renders the heading row above the transactions, with a chip that shows the current order and
 * opens the sort modal. The chip shows just the `order` word, so `reverse:date` reads Newest. It
 * ignores the modal's result: a new order arrives through the `sort` prop.
 */
import { Chip, Row, Text } from '~/component-library';
import type { SortOptionValue } from '~/components/transactions/filters/SortOptionValue';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { SORT_LABELS } from './SORT_LABELS';

export const TransactionsHeading = ({ sort }: { sort: SortOptionValue }) => (
  <Row
    alignItems="center"
    justifyContent="space-between"
    ph={2.5}
    pv={1}
    bb={1}
    borderColor="qz-color-border-default"
  >
    <Text.Tracked accessibilityRole="header">TRANSACTIONS</Text.Tracked>
    <Chip
      label={SORT_LABELS[sort].order}
      iconRight="chevronDown"
      accessibilityHint="Changes the order"
      onPress={() => void openModal(Route.AppModal_CategoryScreenSort)}
    />
  </Row>
);
