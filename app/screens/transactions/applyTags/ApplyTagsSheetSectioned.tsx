/*
 * Shows the tag sheet with a search field and leaves the list to `ApplyTagsSheetSectionedInner`.
 * The joined list of both tag groups feeds the selection, so a tag can be submitted whichever
 * group it is in. The search text affects only what is displayed: tags checked earlier stay
 * selected while they are filtered out. The header button and the create row in the list both lead
 * to `createCustomTag`.
 */
import { useCallback, useState } from 'react';
import { Box, Button, HeaderSearchInput, useMediaQueries } from '~/component-library';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { ApplyTagsHeader } from './ApplyTagsHeader';
import type { ApplyTagsProps } from './ApplyTagsProps';
import { ApplyTagsSheetSectionedInner } from './ApplyTagsSheetSectionedInner';
import { useApplyTransactionTagsData } from './useApplyTransactionTagsData';
import { useDelayedSubmit } from './useDelayedSubmit';
import { useTagSelection } from './useTagSelection';

const RECENCY_DAYS = 30;

/**
 * Shows recently used tags above the others. Used if the experiment "improved-tags-management" is
 * on.
 */
export function ApplyTagsSheetSectioned({
  headerText = 'Add tags',
  transactionTags,
  hasChanges,
  ...submission
}: Omit<ApplyTagsProps, 'buttonText'>) {
  const { screenHeight } = useMediaQueries();
  const [search, setSearch] = useState('');
  const data = useApplyTransactionTagsData({ recencyDays: RECENCY_DAYS });
  const { tagState, selectedTags, hasNoChanges, toggle } = useTagSelection({
    allTags: data.allTags,
    preselectedIds: transactionTags.map(({ id }) => id),
    hasChanges,
  });
  const { isSubmitting, submit } = useDelayedSubmit(submission, selectedTags);

  // Taken out of `data`, which is a new object in each render and would, as a dependency, give
  // `choose` a new identity each time.
  const { refetch } = data;
  const choose = useCallback(
    (tagId: string) => {
      // Marks the new tag by id at once. It joins `selectedTags` when the refetched list contains
      // it.
      toggle(tagId, true);
      refetch();
    },
    [toggle, refetch],
  );
  const { createCustomTag } = useTransactionTagsCreate({
    openedFrom: 'Transaction Tag Applicator',
    onNewTransactionTagCreated: choose,
  });

  // The `useCallback` within the JSX is a hook call, so no early return may be added above. A null
  // query becomes an empty string, which brings the sections back.
  return (
    <Box minHeight={screenHeight / 2} backgroundColor="qz-color-fill-default">
      <ApplyTagsHeader title={headerText} onCreate={() => createCustomTag()}>
        <HeaderSearchInput
          placeholder="Search"
          onQueryChange={useCallback((query: string | null) => setSearch(query ?? ''), [])}
        />
      </ApplyTagsHeader>
      <Box flexGrow={1}>
        <ApplyTagsSheetSectionedInner
          data={data}
          search={search}
          tagState={tagState}
          onToggle={toggle}
          onCreate={createCustomTag}
        />
      </Box>
      <Box ph={3} pt={2} pb={3}>
        <Button
          label="Apply"
          isLoading={isSubmitting}
          isDisabled={data.fetching || hasNoChanges}
          onPress={submit}
        />
      </Box>
    </Box>
  );
}
