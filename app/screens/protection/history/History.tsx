/*
 * Lists the savings records as cards in the order received, or shows a short message if there are
 * none. `describeRecord` chooses the words of each card, while the date, amount and outcome come
 * from the record itself.
 */
import { DateTime } from 'luxon';
import { Box, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { History_ViewerFragmentDoc as ViewerDocument } from '../FendWell.generated';
import { describeRecord } from './describeRecord';
import { HistoryCard } from './HistoryCard';

/**
 * The cards are keyed by position, which works because they keep no state of their own.
 */
export function History({ viewer }: { viewer: FragmentType<typeof ViewerDocument> }) {
  // The eligible bills are needed as well, because the note on a failed negotiation depends on
  // whether that bill is protected now.
  const { carvolinSavings, protection } = getFragment(ViewerDocument, viewer);
  return (
    // Without `tabIndex`, keyboard users could not scroll this list, because nothing in it can be
    // focused.
    <ScrollBox color="qz-color-surface-subtle" tabIndex={0}>
      <SafeAreaBox edges={['bottom']}>
        <Box p={2} gap={2}>
          {carvolinSavings.length === 0 && (
            <Text.ParagraphRegular mt={3} align="center" color="qz-color-text-subtle">
              No savings yet.
            </Text.ParagraphRegular>
          )}
          {carvolinSavings.map((record, position) => (
            <HistoryCard
              key={position}
              {...describeRecord(record, protection.eligibleBillNegotiations)}
              date={record.date ? DateTime.fromISO(record.date) : null}
              savingsAmount={record.savingsAmount}
              successful={record.successful}
            />
          ))}
        </Box>
      </SafeAreaBox>
    </ScrollBox>
  );
}
