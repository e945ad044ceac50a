/*
 * Loads the viewer's synthetic and other tags, joins them into one list and lets the user check
 * them. `useTagSelection` keeps the checked state and derives the selected tags, which
 * `useDelayedSubmit` hands to `onSubmit`. The button stays disabled while tags are loading or
 * nothing has changed.
 */
import { useMemo } from 'react';
import { Box, Button, ScreenLoader, ScrollBox, useMediaQueries } from '~/component-library';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { toTransactionTag } from '~/components/transactions/tags/toTransactionTag';
import { useFormQuery } from '~/graphql/useFormQuery';
import { ApplyTagsHeader } from './ApplyTagsHeader';
import type { ApplyTagsProps } from './ApplyTagsProps';
import { TagRows } from './TagRows';
import { TransactionTagApplyListV1Document } from './TransactionTagApplyListV1.generated';
import { useDelayedSubmit } from './useDelayedSubmit';
import { useTagSelection } from './useTagSelection';

/**
 * The list grows with its content up to this share of the screen: at a height of 800 it scrolls
 * beyond 480.
 */
const MAX_HEIGHT_SHARE = 0.6;
const LOADING_HEIGHT = 240;

/** Shows all tags in one list. Used if the experiment "improved-tags-management" is off. */
export function ApplyTagsSheet({
  headerText = 'Add tags',
  buttonText = 'Apply',
  transactionTags,
  hasChanges,
  ...submission
}: ApplyTagsProps) {
  const { screenHeight } = useMediaQueries();
  const [{ data, fetching }, refetch] = useFormQuery({
    query: TransactionTagApplyListV1Document,
  });
  // Keeps the same array until `data` changes, because `useTagSelection` filters again whenever it
  // gets a new one. Synthetic tags come first.
  const allTags = useMemo(() => {
    const viewer = data?.viewer;
    const edges = viewer
      ? [...viewer.syntheticTransactionTags.edges, ...viewer.transactionTags.edges]
      : [];
    return edges.map(({ node }) => toTransactionTag(node));
  }, [data]);
  // `preselectedIds` may be a new array in each render, since the hook compares the ids and not
  // the array.
  const { tagState, selectedTags, hasNoChanges, toggle } = useTagSelection({
    allTags,
    preselectedIds: transactionTags.map(({ id }) => id),
    hasChanges,
  });
  const { isSubmitting, submit } = useDelayedSubmit(submission, selectedTags);
  const { createCustomTag } = useTransactionTagsCreate({
    openedFrom: 'Transaction Tag Applicator',
    // The new id is turned on before the list contains the tag. The tag gets its checked row, and
    // becomes part of what is submitted, once the refetch delivers it.
    onNewTransactionTagCreated: (tagId) => {
      toggle(tagId, true);
      refetch();
    },
  });
  return (
    <Box backgroundColor="qz-color-fill-default">
      <ApplyTagsHeader title={headerText} onCreate={() => createCustomTag()} />
      <ScrollBox flexGrow={0} maxHeight={MAX_HEIGHT_SHARE * screenHeight}>
        {data ? (
          <TagRows tags={allTags} tagState={tagState} onToggle={toggle} />
        ) : (
          <Box height={LOADING_HEIGHT}>
            <ScreenLoader loading />
          </Box>
        )}
      </ScrollBox>
      <Box ph={3} pt={2} pb={3}>
        <Button
          label={buttonText}
          isLoading={isSubmitting}
          isDisabled={!data || fetching || hasNoChanges}
          onPress={submit}
        />
      </Box>
    </Box>
  );
}
