import type { IgnoredFrom } from '~/graphql/schema.generated';

interface IgnoreOption {
  label: string;
  value: IgnoredFrom | null;
}

/** Where a transaction can be left out, in the order in which it is offered. */
export const IGNORE_OPTIONS: readonly IgnoreOption[] = [
  { label: "Don't Ignore", value: null },
  { label: 'Ignore from Budgets', value: 'budget' },
  { label: 'Ignore from Everything', value: 'everything' },
];
