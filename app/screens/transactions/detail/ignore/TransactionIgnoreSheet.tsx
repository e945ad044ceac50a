/*
 * Lists the ignore options as rows under a short heading, and passes the pressed option to
 * `onSelect` through `useHandleIgnore`. The sheet never closes itself: `onRequestClose` travels
 * inside the selection, and `onSelect` has to call it.
 */
import { Box, Text } from '~/component-library';
import type { IgnoredFrom } from '~/graphql/schema.generated';
import { IGNORE_OPTIONS } from '~/models/transactions/IGNORE_OPTIONS';
import { TransactionIgnoreRow } from './TransactionIgnoreRow';
import { type IgnoreSelection, useHandleIgnore } from './useHandleIgnore';

interface Props {
  /**
   * The current setting, which each row receives next to its own `value`.
   */
  ignoredFrom?: IgnoredFrom | null;
  onSelect: (selection: IgnoreSelection) => Promise<unknown>;
  onRequestClose: () => void;
}

/** Asks whether to ignore a transaction in budgets or in all spending. */
export function TransactionIgnoreSheet({ ignoredFrom, onSelect, onRequestClose }: Props) {
  // `loading` is false or an option's value. Null is one of those values, so the rows below need
  // the strict comparison: a truthiness check would miss "Don't Ignore" while it is being saved.
  const { handleIgnore, loading } = useHandleIgnore({ onSelect, onRequestClose });
  return (
    <Box pt={3} pb={2}>
      <Box ph={3} pb={3} gap={1} bb={1} borderColor="qz-color-border-default">
        <Text.HeadingXXSmall accessibilityRole="header">Ignore Transaction</Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Choose an option below to ignore this transaction from your budgets or all of your
          spending.
        </Text.ParagraphRegular>
      </Box>
      {IGNORE_OPTIONS.map(({ label, value }) => (
        <TransactionIgnoreRow
          key={label}
          label={label}
          value={value}
          ignoredFrom={ignoredFrom}
          loading={loading === value}
          handleIgnore={handleIgnore}
        />
      ))}
    </Box>
  );
}
