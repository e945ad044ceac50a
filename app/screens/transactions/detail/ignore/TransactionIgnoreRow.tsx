import { useState } from 'react';
import { ContentRow, Spinner } from '~/component-library';
import type { IgnoredFrom } from '~/graphql/schema.generated';

interface Props {
  label: string;
  value: IgnoredFrom | null;
  /** The transaction's current setting. `value` is the setting that this row selects. */
  ignoredFrom: IgnoredFrom | null | undefined;
  loading: boolean;
  handleIgnore: (value: IgnoredFrom | null) => Promise<void>;
}

export function TransactionIgnoreRow({ label, value, ignoredFrom, loading, handleIgnore }: Props) {
  // Marks the option that was set when the sheet opened. Otherwise, the check mark would move just
  // before the sheet closes.
  const [isSelected] = useState(value === ignoredFrom);
  const check = isSelected && ({ name: 'check', color: 'qz-color-text-default' } as const);
  return (
    <ContentRow
      label={label}
      accessibilityState={{ selected: isSelected, busy: loading }}
      indicator={
        loading ? <Spinner variant="primary" size="small" accessibilityLabel="Loading" /> : check
      }
      border
      onPress={() => !isSelected && void handleIgnore(value)}
    />
  );
}
