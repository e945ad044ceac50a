/*
 * Shows one part of a split as a card with its name, share, category and, on request, a note and
 * an ignore choice. The values live in the shared `editor`, and the inputs here send their changes
 * back to it by row index. The only state of its own is whether the extra fields are visible.
 */
import { useState } from 'react';
import { Box, Card, Input, Link, Row } from '~/component-library';
import { toCategoryOption } from '~/components/categories/toCategoryOption';
import { IGNORE_CHOICES } from '~/models/transactions/IGNORE_CHOICES';
import type { EditedSplit, SplitCategory } from '~/models/transactions/splits/EditedSplit';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { SplitShare } from './SplitShare';
import type { SplitEditor } from './useSplitTransactionHandlers';

interface Props {
  editor: SplitEditor;
  index: number;
  categories: readonly (SplitCategory & { colors: { base: string } })[];
}

/**
 * With three equal parts, only index 2 can be removed. With another method, indexes 1 and 2 can.
 * The first part never can.
 */
export function SplitRow({ editor, index, categories }: Props) {
  const rows = editor.editedSplitTransactions;
  // `index` must point to an existing row, since the assertion hides a missing one from the type
  // check.
  const { shortName, category, note, ignoredFrom } = rows[index]!;
  // Passes on only the fields that changed, together with the index of this row.
  const update = (patch: Partial<EditedSplit>) =>
    editor.handleTransactionSplitRowUpdate(index, patch);
  // The values count only on the first render. Clearing a note later does not hide the fields
  // while the user is typing, and nothing here closes them again.
  const [showsMore, setShowsMore] = useState(Boolean(note || ignoredFrom));
  // An equal split can only lose its last part, so the other parts have no "Remove" button.
  const canRemove =
    index > 0 && (editor.splitMethod !== 'child_equal' || index === rows.length - 1);
  const options = categories.map(toCategoryOption);

  // The row of links is left out once the extra fields are open and the part cannot be removed.
  // The empty `Box` in it holds the left side, so that "Remove" stays on the right.
  return (
    <Card testID="split_row">
      <Box p={2} gap={1.5}>
        <Row gap={1.5} alignItems="flex-start">
          <Box flex={4}>
            <Input.Text
              required
              label="Name"
              maxLength={TRANSACTION_CUSTOM_NAME_MAX_LENGTH}
              formProps={{ value: shortName, onChange: (text) => update({ shortName: text }) }}
            />
          </Box>
          <Box flex={3}>
            <SplitShare editor={editor} index={index} />
          </Box>
        </Row>
        <Input.Select
          label="Category"
          title="Change Category"
          formProps={{
            value: category?.id ?? null,
            options,
            required: true,
            showSelectedIcon: true,
            // An id that is not in the list leaves the current category as it is.
            onChange: (id) =>
              update({ category: categories.find((other) => other.id === id) ?? category }),
          }}
        />
        {showsMore && (
          <>
            <Input.Text
              label="Note"
              formProps={{ value: note ?? '', onChange: (text) => update({ note: text || null }) }}
            />
            <Input.Select
              label="Ignore"
              title="Ignore"
              formProps={{
                value: ignoredFrom ?? '',
                options: IGNORE_CHOICES,
                required: true,
                // The select works with strings, so a falsy choice is turned back into null for
                // the stored row.
                onChange: (value) => update({ ignoredFrom: value || null }),
              }}
            />
          </>
        )}
        {(!showsMore || canRemove) && (
          <Row justifyContent="space-between" ph={0.5} pt={0.5}>
            {showsMore ? (
              <Box />
            ) : (
              <Link label="Add note or ignore" onPress={() => setShowsMore(true)} />
            )}
            {canRemove && (
              <Link
                label="Remove"
                accessibilityLabel={`Remove split ${index + 1}`}
                onPress={() => editor.handleRemoveTransactionSplit(index)}
              />
            )}
          </Row>
        )}
      </Box>
    </Card>
  );
}
