/*
 * Renders the share of one row, either as calculated text or as a field. The first row takes what
 * the other rows leave of the total, and with equal parts no row can be typed in. Typed text goes
 * to the editor, which checks it and recalculates the first row, so this component keeps no state
 * of its own.
 */
import { Box, Input, InputWrapper, Text } from '~/component-library';
import { completeAmount, toCents } from '~/models/transactions/splits/splitRows';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { SplitEditor } from './useSplitTransactionHandlers';

const handlePressTopSplit = (): void =>
  void showAlert({
    title: 'This number is calculated automatically',
    message:
      "As you add or edit your split amounts, this amount will automatically adjust.  However, feel free to add a note or change it's category.",
    buttons: [{ text: 'Ok, thanks', variant: 'primary' }],
    canClose: false,
  });

const Dollars = ({ children }: { children: string }) => (
  <Text.CaptionRegular testID="split_amount" align="right" color="qz-color-text-subtle">
    {children}
  </Text.CaptionRegular>
);

/**
 * Shows the amount or percentage of one part of a split transaction. The user can enter it, unless
 * the app calculates it.
 */
export function SplitShare({ editor, index }: { editor: SplitEditor; index: number }) {
  // The index must belong to an existing row. SplitForm takes it from the editor's keys, which run
  // parallel to the rows.
  const { amount, percentage } = editor.editedSplitTransactions[index]!;
  const isPercent = editor.splitMethod === 'child_percent';
  // An amount that does not convert to cents is shown as zero dollars.
  const dollars = formatCurrency({ amount: toCents(amount) ?? 0 });

  // A calculated share has no field to focus, so focusing it opens the explanation instead.
  if (index === 0 || editor.splitMethod === 'child_equal') {
    return (
      <Box gap={0.5}>
        <InputWrapper
          shouldPositionAsLabel
          label={isPercent ? 'Percent' : 'Amount'}
          accessibilityHint="Calculated automatically"
          focusInput={handlePressTopSplit}
        >
          <Text.LabelRegular weight="regular" testID={isPercent ? undefined : 'split_amount'}>
            {isPercent ? percentage : completeAmount(amount)}
          </Text.LabelRegular>
        </InputWrapper>
        {isPercent && <Dollars>{dollars}</Dollars>}
      </Box>
    );
  }

  // Row keys are numbers, so while no focused key is set, no field takes the focus when it mounts.
  const field = {
    required: true,
    type: 'decimal',
    autoFocus: editor.keys[index] === editor.focusedKey,
  } as const;
  return isPercent ? (
    <Box gap={0.5}>
      <Input.Text
        {...field}
        label="Percent"
        placeholder="0"
        formProps={{
          value: percentage === '0' ? '' : percentage,
          // Text that the editor refuses leaves the row as it was.
          onChange: (text) => editor.handleSetPercentage(index, text),
        }}
      />
      <Dollars>{dollars}</Dollars>
    </Box>
  ) : (
    <Input.Text
      {...field}
      hasCents
      label="Amount"
      placeholder="0.00"
      formProps={{ value: amount ?? '', onChange: (text) => editor.handleSetAmount(index, text) }}
      onBlur={() =>
        editor.handleTransactionSplitRowUpdate(index, { amount: completeAmount(amount) })
      }
    />
  );
}
