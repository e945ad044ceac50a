/*
 * Renders one group of payments as a pressable row, with the number of payments in the place of a
 * logo. The name, colors and id come from the group's most recent transaction, which also stands
 * for the group when the history modal opens. The caller formats the total, while the average is
 * worked out here.
 */
import { ContentRow, TextIcon } from '~/component-library';
import { getCountString } from '~/models/spending/getCountString';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { FrequentSpendRow_GroupFragment } from './FrequentSpendRow.generated';

interface Props {
  group: FrequentSpendRow_GroupFragment;
  /** The group's total, as formatted text. */
  value: string;
  border: boolean;
}

/** Shows a merchant, how often the user paid there, and the average and total amounts. */
export function FrequentSpendRow({
  group: { mostRecentTransaction, amount, count },
  ...row
}: Props) {
  // `value` and `border` stay in `row` and are spread onto `ContentRow` unchanged. The average is
  // rounded before formatting: an amount of 1000 over a count of 3 gives 333.
  const { id: transactionId, shortName: title, colors } = mostRecentTransaction;
  const times = getCountString(count);
  return (
    <ContentRow
      {...row}
      logo={
        <TextIcon
          rounded
          size={36}
          text={times}
          charCount={times.length}
          textColor="qz-color-text-default"
          color="qz-color-fill-accent"
        />
      }
      label={title}
      description={`Average ${formatCurrency({ amount: Math.round(amount / count) })}`}
      onPress={() =>
        void openModal(Route.AppModal_TransactionRelatedHistory, { transactionId, colors, title })
      }
    />
  );
}
