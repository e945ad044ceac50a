import type { IgnoredFrom } from '~/graphql/schema.generated';

/** What a chip shows of a tag, and what sheets need to know of it. */
export interface TransactionTag {
  id: string;
  tagName: string;
  ignoreFrom: IgnoredFrom | null;
  canEdit: boolean;
  color?: string | undefined;
  /** One that every user has. */
  standard: boolean;
}
