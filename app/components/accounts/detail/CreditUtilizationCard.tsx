/*
 * Renders a card with a progress ring for the used share of a credit limit, next to the limit and
 * the amount still available. The share and its level come ready-made from the account fragment
 * and are not recalculated from the two amounts. `getUtilizationDetails` turns the percentage into
 * a text colour and decides whether a warning icon is laid over the ring.
 */
import { Box, Card, Icon, Pressable, ProgressRing, Row, Text } from '~/component-library';
import { OverBudgetIcon } from '~/components/budget/OverBudgetIcon';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getUtilizationDetails } from '~/models/accounts/getUtilizationDetails';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { capitalize } from '~/utilities/text/capitalize';
import { CreditUtilizationCard_AccountFragmentDoc } from './CreditUtilizationCard.generated';

interface Props {
  account: FragmentType<typeof CreditUtilizationCard_AccountFragmentDoc>;
  /**
   * Without this callback, the available amount has no info button.
   */
  onInfoAvailableCredit?: (() => void) | undefined;
}

interface FigureProps {
  caption: string;
  cents: number;
  onInfo?: (() => void) | undefined;
}

/**
 * Extends the touch area beyond the 16-point icon on each side, which gives 14 + 16 + 14 = 44
 * points in both directions.
 */
const HIT_SLOP = 14;

const Figure = ({ caption, cents, onInfo }: FigureProps) => (
  <Box gap={0.25}>
    <Row alignItems="center" gap={0.5}>
      <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
      {onInfo && (
        <Pressable accessibilityLabel={`About ${caption}`} hitSlop={HIT_SLOP} onPress={onInfo}>
          <Icon name="info" size={16} color="qz-color-icon-subtle" />
        </Pressable>
      )}
    </Row>
    <Text.LabelRegular>{formatWholeAmount(cents)}</Text.LabelRegular>
  </Box>
);

/** Shows how much of a credit card's limit is used. */
export function CreditUtilizationCard({ account, onInfoAvailableCredit }: Props) {
  const {
    creditUtilization,
    credit_limit: limit,
    available_balance: available,
  } = getFragment(CreditUtilizationCard_AccountFragmentDoc, account);
  // The card needs all three values and disappears if one is missing. The `== null` tests let 0
  // through, so an account with nothing left to spend still gets its card.
  if (!creditUtilization || limit == null || available == null) return null;

  // `percent` counts in hundredths, while the ring is given a fraction: 45 becomes a progress of
  // 0.45 and the text "45%".
  const { percent, utilizationLevel } = creditUtilization;
  const { color, hasWarning } = getUtilizationDetails(percent);
  return (
    <Card title="Credit Utilization">
      <Row alignItems="center" p={2.5} gap={3}>
        <Box>
          <ProgressRing
            size="large"
            variant="dataPrimary"
            progress={percent / 100}
            value={`${percent}%`}
          />
          {hasWarning && (
            <OverBudgetIcon
              size="large"
              color="qz-color-fill-semantic-metricWarning"
              top={2}
              right={-4}
            />
          )}
        </Box>
        <Box flex={1} gap={1.5}>
          <Text.LabelRegular color={color}>
            {`${capitalize(utilizationLevel)} Utilization`}
          </Text.LabelRegular>
          <Row justifyContent="space-between" gap={1}>
            <Figure caption="Limit" cents={limit} />
            <Figure caption="Available" cents={available} onInfo={onInfoAvailableCredit} />
          </Row>
        </Box>
      </Row>
    </Card>
  );
}
