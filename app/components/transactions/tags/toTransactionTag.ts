import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { TransactionTag } from './TransactionTag';

interface TagNode {
  id: string;
  tagName: string;
  ignoreFrom: IgnoredFrom | null;
  canEdit: boolean;
  colors?: { base: string } | null | undefined;
  /** The type of a standard tag, such as `taxDeductible`. Null for the user's own tags. */
  syntheticTagType?: string | null | undefined;
}

export const toTransactionTag = (node: TagNode): TransactionTag => ({
  id: node.id,
  tagName: node.tagName,
  ignoreFrom: node.ignoreFrom,
  canEdit: node.canEdit,
  color: node.colors?.base,
  standard: node.syntheticTagType != null,
});
