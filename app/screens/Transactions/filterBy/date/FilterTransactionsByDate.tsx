/*
 * Lets the user filter transactions by a preset period or by a range of their own. The draft lives
 * in useFilterTransactionsByDate: options and date fields change it, and the button in the footer
 * finishes through that hook's handleClose. This component connects those parts and keeps no state
 * of its own.
 */
import { Box, ContentRowSelectable, Icon, Input, Row, ScrollBox } from '~/component-library';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import type { FilterScreenProps } from '../FilterScreenProps';
import { useHeaderTitle } from '../useHeaderTitle';
import { getDateFilterOptions } from './getDateFilterOptions';
import { useFilterTransactionsByDate } from './useFilterTransactionsByDate';

/**
 * What the opening screen passes in: the present range, the name of the chosen option if there is
 * one, and the function that takes both back.
 */
interface Params {
  dates: FilterDates;
  datesFilter?: DateFilter | undefined;
  updateDatesFilter: (filter: Pick<TransactionListFilters, 'dates' | 'datesFilter'>) => void;
}

/**
 * Shared by both date fields, so that the two ends of the range read alike.
 */
const FORMAT = 'MM/dd/yyyy';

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
  // The callback receives the pressed option's selection. Name and range are set together; with
  // the name alone, the range of an earlier choice would stay behind.
  const options = getDateFilterOptions((selection) => {
    // A selection without a name is stored as 'all-dates', so there is a value to compare with the
    // option keys when marking the selected radio.
    setDatesFilter(selection.datesFilter ?? 'all-dates');
    setDatesRange(selection.dates);
  });
  // The two date fields appear only while 'custom' is selected. They edit the ends of the range
  // through the hook's form props and accept future dates.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox flex={1} accessibilityRole="radiogroup">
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
          <Row alignItems="center" ph={2} pb={2}>
            <Box flex={1}>
              <Input.Date
                label="From"
                format={FORMAT}
                allowFutureDates
                formProps={formProps.custom_min}
              />
            </Box>
            <Icon name="arrowRightAlt" mh={1} />
            <Box flex={1}>
              <Input.Date
                label="To"
                format={FORMAT}
                allowFutureDates
                formProps={formProps.custom_max}
              />
            </Box>
          </Row>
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
