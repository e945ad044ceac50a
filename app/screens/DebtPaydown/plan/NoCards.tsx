/*
 * A centred notice for a plan month without cards; the LLLL format writes the month's full name.
 */
import type { DateTime } from 'luxon';
import { Box, Card, Text } from '~/component-library';

export const NoCards = ({ month }: { month: DateTime }) => (
  <Card mt={2.5}>
    <Box p={3}>
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        Your plan has no cards in {month.toFormat('LLLL')}.
      </Text.ParagraphLarge>
    </Box>
  </Card>
);
