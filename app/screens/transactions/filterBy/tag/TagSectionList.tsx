/*
 * Lets the user tick tags in a local selection and hands the chosen ids to the caller when the
 * footer button is pressed. The reducer holds a flag for each listed tag; the chosen ids, the
 * button's text and its disabled state are derived from those flags on each render. Leaving the
 * modal in another way drops the changes, because the caller has not been told of them.
 */
import { useCallback, useReducer } from 'react';
import {
  Box,
  ContentRowSelectable,
  CVColor,
  SectionHeader,
  Text,
  useTheme,
} from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import { type TagFilterParams } from '../navigateToTransactionsListFilterByTag';
import { SELECT_ALL_SECTION, SelectionList } from '../SelectionList';
import type { TagSectionListFragmentFragment } from './FilterTransactionsByTag.generated';
import { createTagSelection, reducer } from './reducer';

type Tag = TagSectionListFragmentFragment['activeTags']['edges'][number]['transactionTags'];

interface Props extends TagFilterParams {
  tags: readonly Tag[];
}

const renderHeader = (title: string) => <SectionHeader label={title} />;

export function TagSectionList({ tags, transactionTagIds, updateTransactionTagIds }: Props) {
  const closeModal = useCloseModal();
  const theme = useTheme();
  // The initializer runs only on the first render, so later changes to the tags or to the caller's
  // ids do not alter the selection.
  const [{ selectedTags, selectAllChecked }, dispatch] = useReducer(reducer, null, () =>
    createTagSelection(
      tags.map(({ id }) => id),
      transactionTagIds,
    ),
  );
  // Deselected tags stay in the dictionary as false, so they are filtered out here: { a: true, b:
  // false, c: true } gives ['a', 'c'].
  const ids = Object.keys(selectedTags).filter((id) => selectedTags[id]);
  // Order does not count: ['a', 'b'] against ['b', 'a'] is unchanged. The length check catches a
  // removal, which the second check alone would miss, as with ['a'] against ['a', 'b'].
  const isUnchanged =
    ids.length === transactionTagIds.length && ids.every((id) => transactionTagIds.includes(id));
  const noun = ids.length === 1 ? 'Tag' : 'Tags';

  const selectAll = useCallback(() => dispatch({ type: 'checkedSelectAll' }), []);
  // Depends on the flags, so each change to them gives a new function and the rows are drawn with
  // current values.
  const renderRow = useCallback(
    ({ id, tagName, colors }: Tag, hasBorder: boolean) => (
      <ContentRowSelectable
        input="checkbox"
        label={tagName}
        border={hasBorder}
        icon={{
          name: 'tag',
          variant: 'transactionTag',
          containerColor: CVColor.render(
            colors?.base ?? 'qz-color-category-custom-sealBlue',
            theme,
          ),
        }}
        formProps={{
          selected: selectedTags[id] ?? false,
          onChange: () => dispatch({ type: 'checkedRow', tagId: id }),
        }}
      />
    ),
    [selectedTags, theme],
  );

  if (!tags.length) {
    return (
      <Box flex={1} justifyContent="center" ph={3} backgroundColor="qz-color-surface-default">
        <Text.HeadingSmall align="center" accessibilityRole="header">
          No tags yet
        </Text.HeadingSmall>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle" mt={1}>
          Tag a transaction to find it here.
        </Text.ParagraphLarge>
      </Box>
    );
  }
  return (
    <SelectionList
      sections={[SELECT_ALL_SECTION, { key: 'tags', title: 'Tags', data: tags }]}
      count={tags.length}
      areAllSelected={selectAllChecked}
      onSelectAll={selectAll}
      renderHeader={renderHeader}
      renderRow={renderRow}
    >
      <ChooseButtonFooter
        buttonLabelText={ids.length ? `Choose ${ids.length} ${noun}` : `Choose ${noun}`}
        isDisabled={isUnchanged}
        pb={6}
        handleClose={() => {
          // The caller gets the ids before closing starts, and the close is not awaited.
          updateTransactionTagIds(ids);
          void closeModal();
        }}
      />
    </SelectionList>
  );
}
