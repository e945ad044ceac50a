/*
 * Draws one action of the bulk edit menu and ties it to the size of the selection. With a
 * selection, a press runs the action. Without one, the same button stays pressable but explains
 * what to do first, and its spoken label and hint change to match.
 */
import { Box, ContentRow, type IconName } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { countOf } from './bulkEditWords';
import { useBulkEditTransactionsStore } from './useBulkEditTransactionsStore';

export interface BulkEditMenuItem {
  name: IconName;
  label: 'Category' | 'Tags' | 'Ignore' | 'Date' | 'Rename';
  onPress: () => void;
}

interface Props extends BulkEditMenuItem {
  /** If true, a line separates the button from the one to its left. */
  right: boolean;
}

/**
 * Texts for screen readers, which say more than the short visible labels. The Record type demands
 * an entry for each label, so a new label does not compile without its texts.
 */
const SPOKEN: Record<
  BulkEditMenuItem['label'],
  { label: string; hint: (these: string) => string }
> = {
  Category: {
    label: 'Change Category',
    hint: (these) => `Press to select a category for ${these}`,
  },
  Tags: { label: 'Apply Tags', hint: (these) => `Press to select tags for ${these}` },
  Ignore: {
    label: 'Ignore Transactions',
    hint: (these) => `Press to update whether ${these} should be ignored`,
  },
  Date: { label: 'Change Date', hint: (these) => `Press to change to date for ${these}` },
  Rename: { label: 'Rename Transactions', hint: (these) => `Press to rename ${these}` },
};

/**
 * Takes the place of the action when nothing is selected, so no sheet opens for an empty
 * selection.
 */
const askForSelection = () =>
  void showAlert({
    title: 'No transactions selected',
    message: 'Tap to select the transactions you want to edit, then apply changes.',
    buttons: [{ text: 'Go back', closeOnPress: true }],
  });

export function BulkEditMenuButton({ name, label, right, onPress }: Props) {
  const count = useBulkEditTransactionsStore((state) => state.selectedTransactions.size);
  const spoken = SPOKEN[label];
  // Drops the leading number and keeps the noun in its right form: “1 transaction” becomes “the
  // selected transaction”, and “2 transactions” becomes “the selected transactions”. With a count
  // of 0 the result is not used.
  const these = `the selected ${countOf(count, 'transaction').replace(/^\d+ /, '')}`;
  return (
    <Box flex={1} bl={right ? 1 : undefined} borderColor="qz-color-border-default">
      {/* Makes the row wider than the button, so the label "Category" fits on a narrow phone. */}
      <Box mr={-3}>
        <ContentRow
          icon={{
            name,
            color: 'qz-color-icon-default',
            containerColor: 'qz-color-fill-iconContainer',
          }}
          label={{ text: label, color: 'qz-color-text-inverse' }}
          accessibilityLabel={count ? spoken.label : `${spoken.label}, No transactions selected`}
          accessibilityHint={
            count
              ? spoken.hint(these)
              : 'You must select transactions first before applying bulk actions'
          }
          onPress={count ? onPress : askForSelection}
        />
      </Box>
    </Box>
  );
}
