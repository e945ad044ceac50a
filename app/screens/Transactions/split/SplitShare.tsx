/*
 * Shows the share of one row in the split editor, as plain figures or as an input. It keeps no
 * state of its own: it reads the row from the editor by index, and typed text goes to the editor's
 * handlers, which may refuse it, so an input shows what the editor has accepted.
 */
import { Box, Input, Pressable, Text } from '~/component-library';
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

/** A row's amount. It is typed only where the method leaves it to the user. */
export function SplitShare({ editor, index }: { editor: SplitEditor; index: number }) {
  // The caller must pass the index of an existing row, as the assertion hides a missing one from
  // the type checker.
  const { amount, percentage } = editor.editedSplitTransactions[index]!;
  const isPercent = editor.splitMethod === 'child_percent';
  // Where toCents returns null, as it can for text that is no amount, the figure shown is zero.
  const dollars = formatCurrency({ amount: toCents(amount) ?? 0 });

  // The first row is never typed, whatever the method, and in an equal split no row is. The
  // percentage is added only for the percent method.
  if (index === 0 || editor.splitMethod === 'child_equal') {
    const figures = (
      <>
        <Text.HeadingXXSmall testID="split_amount" align="right">
          {dollars}
        </Text.HeadingXXSmall>
        {isPercent && (
          <Text.CaptionRegular
            align="right"
            color="qz-color-text-subtle"
          >{`${percentage}%`}</Text.CaptionRegular>
        )}
      </>
    );
    // Both wrappers share this layout, so that the row that can be pressed lines up with those
    // that cannot.
    const place = { minHeight: 56, justifyContent: 'center' } as const;
    return index === 0 ? (
      <Pressable
        {...place}
        accessibilityHint="Calculated automatically"
        onPress={handlePressTopSplit}
      >
        {figures}
      </Pressable>
    ) : (
      <Box {...place}>{figures}</Box>
    );
  }

  // The focus is matched by key rather than by index, because an index passes to another row when
  // one above it is removed.
  const field = {
    required: true,
    type: 'decimal',
    autoFocus: editor.keys[index] === editor.focusedKey,
  } as const;
  // A percentage of '0' is shown as an empty field, so that the placeholder stands there and the
  // user need not delete a zero. An amount goes through completeAmount only on blur, so that
  // half-typed text such as '12.' is not completed under the user's fingers.
  return isPercent ? (
    <Box gap={0.5}>
      <Input.Text
        {...field}
        label="Percent"
        placeholder="0"
        formProps={{
          value: percentage === '0' ? '' : percentage,
          onChange: (text) => editor.handleSetPercentage(index, text),
        }}
      />
      <Text.CaptionRegular testID="split_amount" align="right" color="qz-color-text-subtle">
        {dollars}
      </Text.CaptionRegular>
    </Box>
  ) : (
    <Input.Text
      {...field}
      label="Amount"
      placeholder="0.00"
      formProps={{ value: amount ?? '', onChange: (text) => editor.handleSetAmount(index, text) }}
      onBlur={() =>
        editor.handleTransactionSplitRowUpdate(index, { amount: completeAmount(amount) })
      }
    />
  );
}
