/*
 * Shows what a goal has earned in bonuses and when the next one is due, from values its opener
 * supplies. It loads nothing itself; "Done" hands closing back to the opener, while the link leads
 * to an external page.
 */
import { Button, Card, ContentRow, Link, SafeAreaBox, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { formatDate } from '~/utilities/dates/formatDate';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  /**
   * In cents: 1234 is shown as $12.34.
   */
  totalEarnedBonusesCents: number;
  /**
   * Shown as month and day, so "2027-02-05" becomes "Feb 05". If formatting yields nothing, a dash
   * takes its place.
   */
  nextBonusDate: string;
  onRequestClose: () => void;
}

/**
 * Defined outside the component, so each render passes the same array.
 */
const EDGES = ['bottom'] as const;

export const GoalBonusesEarnedSheet = ({
  totalEarnedBonusesCents,
  nextBonusDate,
  onRequestClose,
}: Props) => (
  <SafeAreaBox edges={EDGES} p={3} gap={2}>
    <Text.LabelLarge accessibilityRole="header">Bonuses earned</Text.LabelLarge>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      Make deposits each month to receive larger and better bonuses!
    </Text.ParagraphLarge>
    <Card variant="secondary" mb={1}>
      <ContentRow
        border
        label="Total earned bonuses"
        value={formatCurrency({ amount: totalEarnedBonusesCents })}
      />
      <ContentRow label="Next bonus date" value={formatDate(nextBonusDate, 'MMM dd') || '—'} />
    </Card>
    <Button label="Done" onPress={onRequestClose} />
    <Link
      alignSelf="center"
      label="Learn more about bonuses"
      iconRight="exit"
      onPress={() => void openExternalLink(URLS.FINANCIAL_GOAL_BONUSES_FAQ)}
    />
  </SafeAreaBox>
);
