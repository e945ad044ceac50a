/*
 * Tells the user how the current spending budget compares with their typical month.
 * `getSpendingFeedback` classifies the difference, `getCardCopy` turns the result into words and
 * an optional percentage, and the card lays them out. Nothing is stored here, so the text follows
 * the split on every render.
 */
import { Box, Card, Icon, Row, Text } from '~/component-library';
import { getSpendingFeedback } from '~/models/budget/spendingSavingSplit';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  /** The amount that the user typically spends in a month. */
  defaultSpendingBudgetCents: number;
  currentSpendingBudgetCents: number;
  /**
   * Used only in the text for a typical month.
   */
  defaultSavingsTargetCents: number;
}

/**
 * Returns an element rather than a string, so that the amount can stand in bold inside a sentence.
 */
const formatDollarsBoldly = (cents: number) => (
  <Text.ParagraphRegular weight="demibold" color="qz-color-text-default">
    {formatWholeAmount(cents)}
  </Text.ParagraphRegular>
);

/**
 * The keys are the feedback slugs other than `typicalMonth`. The `than` word completes the
 * sentence, as in "$200 less than".
 */
const DEPARTURES = {
  spendingCut: { title: 'Spending Cut', icon: 'arrowDownward', than: 'less' },
  spendingBuffer: { title: 'Spending Buffer', icon: 'arrowUpward', than: 'more' },
} as const;

function getCardCopy({ defaultSpendingBudgetCents: typical, ...amounts }: Props) {
  const { slug, difference, percentage } = getSpendingFeedback(
    typical,
    amounts.currentSpendingBudgetCents,
  );
  // A typical month returns no `change`, so the card shows neither an icon nor a percentage.
  if (slug === 'typicalMonth') {
    return {
      title: 'A Typical Month',
      text: (
        <>
          You typically spend {formatDollarsBoldly(typical)}, which would allow for a{' '}
          {formatDollarsBoldly(amounts.defaultSavingsTargetCents)} savings target.
        </>
      ),
    };
  }
  const { title, icon, than } = DEPARTURES[slug];
  // A null percentage removes the icon as well. A percentage of 0 would still be shown, because
  // `change` is then an object.
  return {
    title,
    change: percentage === null ? undefined : { icon, percentage },
    text: (
      <>
        This spending budget is {formatDollarsBoldly(difference)} {than} than the{' '}
        {formatDollarsBoldly(typical)} you typically spend.
      </>
    ),
  };
}

/**
 * The `accessible` box makes screen readers treat the title, percentage and text as one element.
 */
export function FeedbackCard(props: Props) {
  const { title, change, text } = getCardCopy(props);
  return (
    <Card variant="emphasized">
      <Box p={2} gap={1} accessible>
        <Row alignItems="center" gap={0.5}>
          <Text.LabelRegular flex={1}>{title}</Text.LabelRegular>
          {change && (
            <>
              <Icon name={change.icon} size={16} />
              <Text.LabelRegular>{change.percentage}%</Text.LabelRegular>
            </>
          )}
        </Row>
        <Text.ParagraphRegular color="qz-color-text-subtle">{text}</Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
