/*
 * Lets the user pick one date, today at the latest, for all transactions of a bulk edit. The
 * calendar reports the pick, and the button sends it through `apply`.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Box, Button, CalendarSheet } from '~/component-library';
import type { BulkEditHandler } from '~/components/transactions/bulkEdit/BulkEditRequest';
import { getCommonValue } from './getCommonValue';
import { useBulkEditSheet } from './useBulkEditSheet';

interface Props {
  onChangeDate: BulkEditHandler<'date'>;
  onRequestClose: () => void;
}

export function BulkEditChangeDateSheet({ onChangeDate, onRequestClose }: Props) {
  const { transactions, isApplying, apply, applyLabel } = useBulkEditSheet({
    type: 'date',
    onApply: onChangeDate,
    onRequestClose,
  });
  // Falls back to an empty string if the transactions have no date in common.
  const commonDate = getCommonValue(transactions, ({ date }) => date) ?? '';
  // Empty until the user picks a date, which keeps the button disabled. Picking the shared date
  // disables it too.
  const [picked, setPicked] = useState('');
  return (
    <Box ph={2} pb={3}>
      <CalendarSheet
        date={commonDate}
        isDefaultSelected={false}
        isChangeable
        maxDate={DateTime.now().toISODate()}
        onChange={setPicked}
      />
      <Button
        label={applyLabel}
        isLoading={isApplying}
        isDisabled={!picked || picked === commonDate}
        onPress={() => void apply({ date: picked })}
      />
    </Box>
  );
}
