import type { IgnoredFrom } from '~/graphql/schema.generated';

export interface TransactionTag {
  id: string;
  tagName: string;
  ignoreFrom: IgnoredFrom | null;
  canEdit: boolean;
  color?: string | undefined;
  /** Whether this is a standard tag, which every user has. */
  standard: boolean;
}
