/*
 * Keeps the chosen date filter and its dates until the user presses "Done", and translates between
 * the null of an unset date and the empty text that the fields use.
 */
import { useState } from 'react';
import type {
  FilterDates,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { equalByValue } from '~/utilities/values/equalByValue';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';

interface Options {
  formDates: FilterDates;
  formDatesFilter: DateFilter | undefined;
  updateDatesFilter: (filter: Pick<TransactionListFilters, 'dates' | 'datesFilter'>) => void;
}

export function useFilterTransactionsByDate({
  formDates,
  formDatesFilter,
  updateDatesFilter,
}: Options) {
  const closeModal = useCloseModal();
  const [datesFilter, setDatesFilter] = useState<DateFilter>(formDatesFilter ?? 'all-dates');
  const [datesRange, setDatesRange] = useState(formDates);
  const { from, to } = datesRange;

  // The other end is added below as `maxDate` or `minDate`: with To at 2024-03-31, the From field
  // gets that day as its `maxDate`.
  const toFormProps = (end: keyof FilterDates) => ({
    value: datesRange[end] ?? '',
    // Changes one end and keeps the other. An empty text is stored as null.
    onChange: (day: string) => setDatesRange((range) => ({ ...range, [end]: day || null })),
  });
  // Compares the dates as well as the key, since two custom ranges differ only in their dates.
  const isUnchanged = datesFilter === formDatesFilter && equalByValue(datesRange, formDates);

  return {
    datesFilter,
    setDatesFilter,
    datesRange,
    setDatesRange,
    formProps: {
      custom_min: { ...toFormProps('from'), maxDate: to ?? undefined },
      custom_max: { ...toFormProps('to'), minDate: from ?? undefined },
    },
    doneDisabled: isUnchanged || (datesFilter === 'custom' && (!from || !to)),
    // Passes `all-dates` on as no filter at all, with an undefined key and null dates.
    handleClose: () => {
      updateDatesFilter(
        datesFilter === 'all-dates'
          ? { dates: { from: null, to: null }, datesFilter: undefined }
          : { dates: datesRange, datesFilter },
      );
      void closeModal();
    },
  };
}
