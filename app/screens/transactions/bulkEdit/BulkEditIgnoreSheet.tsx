/*
 * Offers the ignore options as radio rows and applies the chosen one to all transactions of a bulk
 * edit. The value that the transactions share is the starting choice, and a pick replaces it. The
 * button is enabled only if there is a choice and it differs from the shared value.
 */
import { useState } from 'react';
import { Box, Button, Text } from '~/component-library';
import type { BulkEditHandler } from '~/components/transactions/bulkEdit/BulkEditRequest';
import type { IgnoredFrom } from '~/graphql/schema.generated';
import { IGNORE_OPTIONS } from '~/models/transactions/IGNORE_OPTIONS';
import { BulkEditIgnoreRow } from './BulkEditIgnoreRow';
import { getCommonValue } from './getCommonValue';
import { useBulkEditSheet } from './useBulkEditSheet';

interface Props {
  onIgnore: BulkEditHandler<'ignore'>;
  onRequestClose: () => void;
}

export function BulkEditIgnoreSheet({ onIgnore, onRequestClose }: Props) {
  const { transactions, isApplying, apply, applyLabel } = useBulkEditSheet({
    type: 'ignore',
    onApply: onIgnore,
    onRequestClose,
  });
  // Null means that no transaction is ignored. Undefined means that the transactions differ.
  const common = getCommonValue(transactions, ({ ignoredFrom }) => ignoredFrom);
  // Undefined means that the user has not picked yet, while null is a pick of its own.
  const [picked, setPicked] = useState<IgnoredFrom | null>();
  // Compares with undefined instead of using `??`, which would skip a picked null. If the
  // transactions share a value other than null and the user picks the null option, the choice has
  // to become null and not fall back to the shared value.
  const choice = picked === undefined ? common : picked;
  return (
    <Box pb={3}>
      <Box pt={3} pb={3} ph={3} gap={1}>
        <Text.HeadingXXSmall accessibilityRole="header">Ignore Transactions</Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Choose an option below to ignore these transactions from your budgets or all of your
          spending.
        </Text.ParagraphRegular>
      </Box>
      <Box bt={1} borderColor="qz-color-border-default">
        {IGNORE_OPTIONS.map(({ label, value }) => (
          <BulkEditIgnoreRow
            key={label}
            label={label}
            value={value}
            selectedValue={choice ?? null}
            onSelect={setPicked}
          />
        ))}
      </Box>
      <Box ph={3} pt={3}>
        <Button
          label={applyLabel}
          isLoading={isApplying}
          isDisabled={choice === undefined || choice === common}
          onPress={() => choice !== undefined && void apply({ ignoredFrom: choice })}
        />
      </Box>
    </Box>
  );
}
