/*
 * Finds out which variant of the experiment applies and renders the matching tag sheet with the
 * caller's props. A spinner is shown while the variant is being fetched, so that `ChosenSheet`
 * does not mount, and fix its choice, before there is an answer.
 */
import { useState } from 'react';
import { Box, Spinner, useMediaQueries } from '~/component-library';
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import type { ApplyTagsProps } from './ApplyTagsProps';
import { ApplyTagsSheet } from './ApplyTagsSheet';
import { ApplyTagsSheetSectioned } from './ApplyTagsSheetSectioned';
import { TransactionTagsCohortCheckDocument } from './TransactionTagsCohortCheck.generated';

interface ChosenProps extends ApplyTagsProps {
  isSectioned: boolean;
}

/** Chooses the sheet only once, because replacing it would lose the user's selection. */
function ChosenSheet({ isSectioned, ...props }: ChosenProps) {
  // The initializer returns the component. If the component were passed directly, React would call
  // it as the initializer.
  const [Sheet] = useState(() => (isSectioned ? ApplyTagsSheetSectioned : ApplyTagsSheet));
  return <Sheet {...props} />;
}

/** Shows one of two sheets for selecting tags, depending on an experiment. */
export function TransactionTagsApplicationSheet(props: ApplyTagsProps) {
  const { screenHeight } = useMediaQueries();
  const [state] = useQuery({ query: TransactionTagsCohortCheckDocument });
  const answer = state.data?.viewer?.improvedManageTags.slug;
  const { slug, fetching } = useVariantInTime('improved-tags-management', answer, state);
  if (fetching) {
    return (
      <Box minHeight={screenHeight / 2} alignItems="center" justifyContent="center">
        <Spinner variant="primary" />
      </Box>
    );
  }
  // Only this exact slug selects the sectioned sheet. Any other value, or none, gives the single
  // list.
  return <ChosenSheet {...props} isSectioned={slug === 'improved-tags-management_on'} />;
}
