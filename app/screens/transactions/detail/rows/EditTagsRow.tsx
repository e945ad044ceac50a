/*
 * Shows the tags of a transaction below a row that opens the tags editor. The row and the tags lie
 * in one `Pressable`, which has the press handler and draws the border under both.
 */
import { Box, ContentRow, Pressable } from '~/component-library';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { TransactionTagSet } from '~/components/transactions/tags/TransactionTagSet';
import { getRowIndicatorProps } from '~/models/transactions/getRowIndicatorProps';
import type { AddRowProps } from './AddRowProps';

interface Props extends AddRowProps {
  tags: readonly TransactionTag[] | null;
}

// Aligns the tags with the label, which is to the right of the icon.
const INDENT = 8.5;

export function EditTagsRow({ tags, color, shortenedNames, showAddSectionIcons, onPress }: Props) {
  // Null and an empty list both count as having no tags: the verb is then "Add" and the tag set is
  // left out.
  const isRowActive = Boolean(tags?.length);
  // The accessibility label uses the verb even with `shortenedNames`, where the visible label is
  // just "Tags".
  const verb = isRowActive ? 'Edit' : 'Add';
  const { indicator } = getRowIndicatorProps({ isRowActive, shortenedNames });
  return (
    <Pressable
      accessibilityLabel={`${verb} Tags Row`}
      accessibilityHint="Opens the tags editor to add or remove tags from this transaction."
      bb={1}
      borderColor="qz-color-border-default"
      onPress={onPress}
    >
      <ContentRow
        icon={{ name: 'tag', color }}
        label={shortenedNames ? 'Tags' : `${verb} Tags`}
        indicator={showAddSectionIcons && indicator}
      />
      {isRowActive && (
        <Box pl={INDENT} pr={2} pb={2}>
          <TransactionTagSet tags={tags} wrap />
        </Box>
      )}
    </Pressable>
  );
}
