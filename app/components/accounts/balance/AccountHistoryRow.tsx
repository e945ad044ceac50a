/*
 * Turns one history record into a list row with its month, description and amount, and asks for
 * confirmation before a deletion. The row itself changes no data: a press hands the whole record
 * to the caller, and a confirmed deletion hands over only its id.
 */
import { ContentRow } from '~/component-library';
import { OPTIMISTIC_NODE_ID } from '~/graphql/cache/OPTIMISTIC_NODE_ID';
import type { DescribedRecord, HistoryRecord } from '~/models/accounts/HistoryRecord';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props<Item extends HistoryRecord> {
  record: DescribedRecord<Item>;
  label: string;
  /**
   * Whether this is the oldest record. The user cannot delete it, so at least one record always
   * remains.
   */
  isOldest: boolean;
  onPress?: ((record: Item) => void) | undefined;
  /** If missing, the row has no delete button. */
  onDelete?: ((id: string) => unknown) | undefined;
}

export function AccountHistoryRow<Item extends HistoryRecord>({
  record: { item, description },
  label,
  isOldest,
  onPress,
  onDelete,
}: Props<Item>) {
  // The day is left out, so 2024-04-05 reads April 2024.
  const month = formatDate(item.date, 'LLLL yyyy');
  const value = formatWholeAmount(item.balanceCents);

  const confirmDeletion = (): void =>
    void showAlert({
      title: `Delete ${label}?`,
      message: `Are you sure you want to delete this ${label} entry?`,
      canClose: false,
      buttons: [
        {
          text: 'Delete',
          variant: 'warning',
          shouldWait: true,
          // Returns the handler's result, so that a promise from it reaches the alert.
          onPress: () => onDelete?.(item.id),
        },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });

  // A record with the optimistic id is not saved yet, so there is no real id to delete. Such a
  // row, like the oldest, gets a disabled-looking icon without a press handler or label.
  const isFixed = isOldest || item.id === OPTIMISTIC_NODE_ID;
  const indicator = isFixed
    ? ({ name: 'close', color: 'qz-color-icon-disabled' } as const)
    : ({
        name: 'close',
        onPress: confirmDeletion,
        accessibilityLabel: `Delete ${label} of ${month}`,
      } as const);
  // Without a handler, the row gets no press action at all rather than one that does nothing.
  return (
    <ContentRow
      label={month}
      description={description}
      value={value}
      border={!isOldest}
      onPress={onPress && (() => onPress(item))}
      indicator={onDelete ? indicator : undefined}
    />
  );
}
