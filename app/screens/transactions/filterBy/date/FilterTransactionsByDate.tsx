/*
 * Shows the preset date ranges and "Custom" as radio rows, with two date fields below them while
 * "Custom" is selected. `useFilterTransactionsByDate` keeps the choice and its dates, and the rows
 * and the fields both write to that state. `handleClose` from the same hook sends the result to
 * the caller when "Done" is pressed.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box, ContentRowSelectable, ScrollBox } from '~/component-library';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import type { FilterScreenProps } from '../FilterScreenProps';
import { useHeaderTitle } from '../useHeaderTitle';
import { DateRangeFields } from './DateRangeFields';
import { getDateFilterOptions } from './getDateFilterOptions';
import { useFilterTransactionsByDate } from './useFilterTransactionsByDate';

interface Params {
  dates: FilterDates;
  /**
   * Undefined means that no date filter is set; the hook then selects `all-dates`.
   */
  datesFilter?: DateFilter | undefined;
  updateDatesFilter: (filter: Pick<TransactionListFilters, 'dates' | 'datesFilter'>) => void;
}

export function FilterTransactionsByDate({
  route: { params },
  navigation,
}: FilterScreenProps<Params>) {
  useHeaderTitle(navigation, 'Dates');
  const { datesFilter, setDatesFilter, setDatesRange, formProps, doneDisabled, handleClose } =
    useFilterTransactionsByDate({
      formDates: params.dates,
      formDatesFilter: params.datesFilter,
      updateDatesFilter: params.updateDatesFilter,
    });
  const scroll = useRef<ScrollViewInstance>(null);
  // Each press sets the key and the dates together, because the dates of the old choice would
  // otherwise be saved under the new key. Pressing "Custom" while it is selected runs this too, so
  // it empties both fields.
  const options = getDateFilterOptions((selection) => {
    setDatesFilter(selection.datesFilter ?? 'all-dates');
    setDatesRange(selection.dates);
  });
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox ref={scroll} flex={1} accessibilityRole="radiogroup">
        {options.map(({ key, label, onPress }, index) => (
          <ContentRowSelectable
            key={key}
            input="radio"
            label={label}
            border={index < options.length - 1}
            formProps={{ selected: key === datesFilter, onPress }}
          />
        ))}
        {datesFilter === 'custom' && (
          <DateRangeFields
            formProps={formProps}
            // Scrolls to the date fields when they appear, because a small screen would not show
            // them.
            onLayout={() => scroll.current?.scrollToEnd()}
          />
        )}
      </ScrollBox>
      <ChooseButtonFooter
        buttonLabelText="Done"
        isDisabled={doneDisabled}
        handleClose={handleClose}
        pb={6}
      />
    </Box>
  );
}
