/*
 * Renders a checkbox row for each tag, in the given order.
 */
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { TagRow } from './TagRow';

interface Props {
  tags: readonly TransactionTag[];
  tagState: Readonly<Record<string, boolean>>;
  onToggle: (id: string, isSelected: boolean) => void;
}

/**
 * An id without an entry in `tagState` counts as unchecked, so untouched tags need no entry.
 */
export const TagRows = ({ tags, tagState, onToggle }: Props) =>
  tags.map((tag) => (
    <TagRow key={tag.id} tag={tag} isSelected={tagState[tag.id] ?? false} onToggle={onToggle} />
  ));
