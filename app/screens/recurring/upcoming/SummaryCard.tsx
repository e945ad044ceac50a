/*
 * Combines a calendar strip, a one-line summary of upcoming charges and a row that opens the full
 * calendar. Pressing the strip leads to the same place as the row. While loading, only the summary
 * is replaced by a skeleton; the strip still draws whatever items `data` holds.
 */
import { Box, Card, ContentRow, Pressable, SkeletonLineOfText, Text } from '~/component-library';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { getRecurringText } from './getRecurringText';
import { AccessibleCalendar } from './strip/AccessibleCalendar';
import { sumBillsBeforePayday, sumCharges } from './sums';
import type { CalendarData } from './useCalendarData';

interface Props {
  data: CalendarData;
  inPayday: boolean;
  isLoading: boolean;
}

const openCalendar = (): void => void navigateHomeStack(Route.HomeStack_RecurringCalendar);

/**
 * Amount and count come from the same list, so they agree. Outside payday mode income is left out
 * first: two bills and one paycheck give a count of 2. In payday mode the list is passed on
 * unfiltered, and `sumBillsBeforePayday` does the adding.
 */
function summarize({ initialItemsToShow, itemsBeforePaycheck }: CalendarData, inPayday: boolean) {
  const items = inPayday
    ? itemsBeforePaycheck
    : initialItemsToShow.filter(({ subscription }) => !subscription.isIncome);
  const amount = inPayday ? sumBillsBeforePayday(items) : sumCharges(items);
  return getRecurringText({ amount, count: items.length, inPayday });
}

export const SummaryCard = ({ data, inPayday, isLoading }: Props) => (
  <Card mh={2} mt={2}>
    {/* Not a button for screen readers, because they would skip the days inside a button. Users
        of a screen reader can press the row below instead. */}
    <Pressable accessible={false} accessibilityRole="none" ph={1} pt={1.5} onPress={openCalendar}>
      <AccessibleCalendar items={[...data.recentItems, ...data.visibleItems]} border={false} />
    </Pressable>
    <Box ph={3} pv={2} bb={1} borderColor="qz-color-border-default">
      {isLoading ? (
        <SkeletonLineOfText />
      ) : (
        <Text.ParagraphLarge weight="medium">{summarize(data, inPayday)}</Text.ParagraphLarge>
      )}
    </Box>
    <ContentRow label="View calendar" indicator="chevronRight" onPress={openCalendar} />
  </Card>
);
