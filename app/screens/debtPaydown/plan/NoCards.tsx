/*
 * Provides the centered notices shown in place of a month's content, when the month has no cards
 * or the plan is deleted.
 */
import type { DateTime } from 'luxon';
import { Box, Card, Text } from '~/component-library';

const Notice = ({ text }: { text: string }) => (
  <Card mt={2.5}>
    <Box p={3}>
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        {text}
      </Text.ParagraphLarge>
    </Box>
  </Card>
);

/**
 * `LLLL` gives the full month name without a year, such as "June".
 */
export const NoCards = ({ month }: { month: DateTime }) => (
  <Notice text={`Your plan has no cards in ${month.toFormat('LLLL')}.`} />
);

export const PlanGone = () => (
  <Notice text="This plan has been deleted. You can start a new one whenever you like." />
);
