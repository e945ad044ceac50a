import type { IgnoredFrom } from '~/graphql/schema.generated';

/** The data that chips and sheets need about a tag. */
export interface TransactionTag {
  id: string;
  tagName: string;
  ignoreFrom: IgnoredFrom | null;
  canEdit: boolean;
  color?: string | undefined;
  /** Whether this is a standard tag, which every user has. */
  standard: boolean;
}
