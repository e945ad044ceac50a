/*
 * Builds a handler that opens an alert explaining the earned, spent and saved figures of a period.
 * Nothing is shown until the returned function is called, and the title and the month name come
 * from the period that was passed when that function was made.
 */
import { Box, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { getPeriodLabel } from '../getPeriodLabel';

/**
 * Each term is also the React key of its line, so the terms must differ. The meanings start with a
 * space because they follow the bold term directly.
 */
const TERMS = [
  ['Earned =', ' sum of all positive transactions in an Earnings category.'],
  ['Spent =', ' Bills & Utilities + Spending'],
  ['Saved =', ' Earnings - Spent'],
];

/**
 * Calls no React hooks, and each call returns a new function.
 */
export const useInfoModal =
  ({ timePeriod }: { timePeriod: TimePeriod }) =>
  (): void =>
    void showAlert({
      title: `${getPeriodLabel(timePeriod)} Overview`,
      message: (
        <Box gap={3}>
          <Text.ParagraphLarge color="qz-color-text-subtle">
            This is a breakdown of your actual earnings, expenses, and savings in{' '}
            {formatEnglish(timePeriod.interval.start, 'MMMM')}.
          </Text.ParagraphLarge>
          {TERMS.map(([term, meaning]) => (
            <Text.ParagraphLarge key={term} color="qz-color-text-subtle">
              <Text.ParagraphLarge weight="demibold">{term}</Text.ParagraphLarge>
              {meaning}
            </Text.ParagraphLarge>
          ))}
        </Box>
      ),
      buttons: [{ text: 'Got it, thanks!', variant: 'primary' }],
    });
