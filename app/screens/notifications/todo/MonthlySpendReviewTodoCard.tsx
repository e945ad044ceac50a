/*
 * Shows the money spent and earned in a period as two figures, with a progress bar for each beside
 * them. The amounts come from the card's `details` fragment, and `getSpendBars` turns them into
 * the progress of the bars and decides if the warning icon appears. The title and buttons come
 * from `config`, as on the generic card.
 */
import { Box, Icon, ProgressBar, Row, Text, type IconName } from '~/component-library';
import { OverBudgetIcon } from '~/components/budget/OverBudgetIcon';
import { getFragment } from '~/graphql/getFragment';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BottomButtons } from './BottomButtons';
import { CardTitleRow } from './CardTitleRow';
import { getSpendBars } from './getSpendBars';
import type { TodoCardProps } from './TodoCardProps';
import { MonthlySpendReviewTodoCard_DetailsFragmentDoc } from './TodoCardsList.generated';

/**
 * `amount` is in cents, as in the fragment's fields.
 */
const Figure = ({ icon, label, amount }: { icon: IconName; label: string; amount: number }) => (
  <Row alignItems="center" gap={1}>
    <Icon name={icon} size={18} />
    <Text.CaptionRegular>{`${label} ${formatWholeAmount(amount)}`}</Text.CaptionRegular>
  </Row>
);

export function MonthlySpendReviewTodoCard({
  card,
  ...handlers
}: TodoCardProps<'MonthlySpendReviewCard'>) {
  const details = getFragment(MonthlySpendReviewTodoCard_DetailsFragmentDoc, card.details);
  // Without details both amounts are 0, so the card still renders with its title and buttons.
  const { amountSpentCents: spent = 0, amountEarnedCents: earned = 0 } = details ?? {};
  // Both amounts go in together because the bars are shown for comparison. The bars are hidden
  // from screen readers, which get the same amounts from the figures.
  const bars = getSpendBars(spent, earned);
  return (
    <>
      <CardTitleRow title={card.config.title} />
      <Row ph={2} pv={1} gap={2}>
        <Box gap={1}>
          <Figure icon="wallet" label="Spent" amount={spent} />
          <Figure icon="moneyBag" label="Earned" amount={earned} />
        </Box>
        <Box
          flex={1}
          gap={1}
          justifyContent="space-around"
          aria-hidden
          importantForAccessibility="no-hide-descendants"
        >
          <ProgressBar variant="dataPrimary" progress={bars.spent} />
          <ProgressBar variant="dataPrimary" progress={bars.earned} />
          {bars.isOverspent && (
            <OverBudgetIcon color="qz-color-fill-semantic-metricWarning" top={0} right={-4} />
          )}
        </Box>
      </Row>
      <BottomButtons config={card.config} {...handlers} />
    </>
  );
}
