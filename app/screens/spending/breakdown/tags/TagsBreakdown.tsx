/*
 * Turns the viewer's tag spending into a short list of rows, or into a message if no row is left.
 * The footer follows in both cases, so the user can still create a tag when the list is empty.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { NoTagsContent } from './NoTagsContent';
import { isImprovedTagsManagement } from '../isImprovedTagsManagement';
import { TagsBreakdown_ViewerFragmentDoc as ViewerDocument } from './TagsBreakdown.generated';
import { NUM_TAGS_TO_DISPLAY, TagsBreakdownFooter } from './TagsBreakdownFooter';
import { TagsSummaryList } from './TagsSummaryList';
import { useGetVisibleTagRollups } from './useGetVisibleTagRollups';

export function TagsBreakdown(props: { viewerFragment: FragmentType<typeof ViewerDocument> }) {
  const viewer = getFragment(ViewerDocument, props.viewerFragment);
  const isInCohort = isImprovedTagsManagement(viewer);
  // `totalNumberOfRows` is counted before the cut to `NUM_TAGS_TO_DISPLAY`. The footer needs that
  // full count, because the length of `rollUpRows` can't show that rows were left out.
  const { rollUpRows, totalNumberOfRows } = useGetVisibleTagRollups({
    items: viewer.spendingByTransactionTags,
    length: NUM_TAGS_TO_DISPLAY,
    removeZeroAmountTransaction: true,
    showJustCreatedTags: isInCohort,
  });
  return (
    <>
      {rollUpRows.length === 0 ? (
        <NoTagsContent includeIcon={false} isInImprovedTagsManagementCohort={isInCohort} />
      ) : (
        <TagsSummaryList tagRollups={rollUpRows} />
      )}
      <TagsBreakdownFooter
        isInImprovedTagsManagementCohort={isInCohort}
        totalNumberOfRows={totalNumberOfRows}
      />
    </>
  );
}
