/*
 * Shows the current score in a card: the gauge, a chip with the latest change, and a button that
 * opens an article about the score. Without a `scoreChange`, the chip is left out.
 */
import { Box, ButtonIcon, Card, Chip, Row, Text } from '~/component-library';
import type { ScoreChange } from '~/models/credit/getScoreChange';
import { pluralize } from '~/utilities/text/pluralize';
import { CreditScoreGauge } from './CreditScoreGauge';
import { openFicoArticle } from './openFicoArticle';

const CHIPS = {
  up: { variant: 'successLight', iconLeft: 'arrowUpward' },
  down: { variant: 'metricWarningLight', iconLeft: 'arrowDownward' },
} as const;

function ChangeChip({ direction, change }: ScoreChange) {
  // Covers a missing direction as well as a change of 0. Past this line, `direction` is a valid
  // key of `CHIPS`.
  if (!direction || !change) return <Chip variant="secondary" label="No change" />;
  // A rise from 688 to 700 gives "12 points". The direction is visible only through the arrow and
  // the colours, so the accessibility label adds it: "up 12 points".
  const label = `${change} ${pluralize(change, 'point')}`;
  return <Chip {...CHIPS[direction]} label={label} accessibilityLabel={`${direction} ${label}`} />;
}

interface Props {
  currentScore: number;
  scoreChange: ScoreChange | null;
  navigationTabScreen: boolean;
}

export const CreditScoreHeader = ({ currentScore, scoreChange, navigationTabScreen }: Props) => (
  <Card mh={2} mt={navigationTabScreen ? 0 : 2}>
    <Box ph={2} pv={3} gap={1.5} alignItems="center">
      <CreditScoreGauge score={currentScore} />
      {scoreChange && (
        <Row>
          <ChangeChip {...scoreChange} />
        </Row>
      )}
      <Row alignItems="center" gap={0.5}>
        <Text.CaptionSmall color="qz-color-text-subtle">
          FICO® Score 2 from Experian
        </Text.CaptionSmall>
        <ButtonIcon
          variant="subtle"
          icon="info"
          accessibilityLabel="Press to learn more about FICO score"
          onPress={openFicoArticle}
        />
      </Row>
    </Box>
  </Card>
);
