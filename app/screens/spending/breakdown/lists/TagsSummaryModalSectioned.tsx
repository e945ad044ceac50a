/*
 * Shows the tags of a period in two sections, recently used and others, split by a date that goes
 * to the query. Each section has its own rollup, and a loader takes the place of both while the
 * query is fetching.
 */
import { DateTime } from 'luxon';
import { ScreenLoader, SectionHeader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import { TagsSummaryList } from '../tags/TagsSummaryList';
import { useGetVisibleTagRollups } from '../tags/useGetVisibleTagRollups';
import { TagsSummarySectionedDocument } from './SummaryLists.generated';
import { TagsPage } from './TagsPage';
import { useSummaryPeriod } from './useSummaryPeriod';

const RECENT_DAYS = 30;

export function TagsSummaryModalSectioned() {
  const { variables, label } = useSummaryPeriod();
  // Only the date is kept, so the query variables stay the same between renders on one day; with a
  // time they would keep changing. On 31 March this gives 1 March.
  const endOfRecencyPeriod = DateTime.now().minus({ days: RECENT_DAYS }).toISODate();
  const [{ data, fetching }] = useQuery({
    query: TagsSummarySectionedDocument,
    variables: { ...variables, endOfRecencyPeriod },
    isEssential: true,
  });
  const recent = useGetVisibleTagRollups({
    items: data?.viewer?.recentlyUsedTransactionTags,
    removeZeroAmountTransaction: false,
  }).rollUpRows;
  // Without recent tags these rows appear with no heading, as there is no other section to set
  // them apart from.
  const others = useGetVisibleTagRollups({
    items: data?.viewer?.notRecentlyUsedTransactionTags,
    removeZeroAmountTransaction: false,
  }).rollUpRows;
  // A label such as "This month" becomes "spent this month".
  const description = `spent ${label.toLowerCase()}`;

  return (
    <TagsPage route={Route.AppModal_SectionedTagsSummaryModal}>
      {fetching ? (
        <ScreenLoader loading />
      ) : (
        <>
          {recent.length > 0 && (
            <SectionHeader label="Recently used tags" description={description} />
          )}
          <TagsSummaryList tagRollups={recent} alwaysShowLastBorder />
          {recent.length > 0 && others.length > 0 && (
            <SectionHeader label="Other tags" description={description} />
          )}
          <TagsSummaryList tagRollups={others} alwaysShowLastBorder />
        </>
      )}
    </TagsPage>
  );
}
