/*
 * Shows a heading, an optional update button and one row for each record. The caller passes
 * oldest-first data, and a reversed copy puts the newest on top without changing the caller's
 * array. What a press or a deletion does is left to the caller's handlers.
 */
import { Box, Button, Text } from '~/component-library';
import type { DescribedRecord, HistoryRecord } from '~/models/accounts/HistoryRecord';
import { AccountHistoryRow } from './AccountHistoryRow';

interface Props<Item extends HistoryRecord> {
  /** The noun for the recorded amounts, such as "balance". */
  label: string;
  /**
   * If false, the button disappears and the rows receive neither handler, even if the caller
   * passes them.
   */
  isEditable: boolean;
  /** Sorted from oldest to newest. The list shows the records in reverse. */
  historyRecords: readonly DescribedRecord<Item>[];
  onButtonPress?: (() => void) | undefined;
  onRowPress?: ((record: Item) => void) | undefined;
  onDeleteRow?: ((id: string) => unknown) | undefined;
}

/** Lists the recorded balances or values, newest first. */
export function AccountHistory<Item extends HistoryRecord>({
  label,
  isEditable,
  historyRecords,
  onButtonPress,
  onRowPress,
  onDeleteRow,
}: Props<Item>) {
  // After the reversal the last index holds the oldest record: with three records, index 2 is the
  // one that cannot be deleted.
  return (
    <Box
      backgroundColor="qz-color-surface-default"
      bt={1}
      bb={1}
      borderColor="qz-color-border-default"
    >
      <Box ph={3} pt={3} pb={isEditable ? 2 : 1} gap={2}>
        <Text.HeadingXSmall accessibilityRole="header">History</Text.HeadingXSmall>
        {isEditable && (
          <Button variant="secondary" label={`Update ${label}`} onPress={onButtonPress} />
        )}
      </Box>
      {historyRecords.toReversed().map((record, index, { length }) => (
        <AccountHistoryRow
          key={record.item.id}
          record={record}
          label={label}
          isOldest={index === length - 1}
          {...(isEditable && { onPress: onRowPress, onDelete: onDeleteRow })}
        />
      ))}
    </Box>
  );
}
