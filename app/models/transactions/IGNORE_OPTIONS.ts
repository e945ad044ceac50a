/*
 * Lists the choices for ignoring a transaction, where null means that it is not ignored.
 */
import type { IgnoredFrom } from '~/graphql/schema.generated';

interface IgnoreOption {
  label: string;
  value: IgnoredFrom | null;
}

export const IGNORE_OPTIONS: readonly IgnoreOption[] = [
  { label: "Don't Ignore", value: null },
  { label: 'Ignore from Budgets', value: 'budget' },
  { label: 'Ignore from Everything', value: 'everything' },
];
