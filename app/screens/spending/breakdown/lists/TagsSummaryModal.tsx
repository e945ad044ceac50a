/*
 * Shows the tags of a period in one list. The period supplies the query variables and the heading,
 * and the rollup hook turns the query result into rows.
 */
import { SectionHeader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import { TagsSummaryList } from '../tags/TagsSummaryList';
import { useGetVisibleTagRollups } from '../tags/useGetVisibleTagRollups';
import { TagsSummaryDocument } from './SummaryLists.generated';
import { TagsPage } from './TagsPage';
import { useSummaryPeriod } from './useSummaryPeriod';

export function TagsSummaryModal() {
  const { variables, label } = useSummaryPeriod();
  const [{ data }] = useQuery({ query: TagsSummaryDocument, variables, isEssential: true });
  // Asks the hook to keep tags with a zero amount. The items are undefined until the data arrives.
  const { rollUpRows } = useGetVisibleTagRollups({
    items: data?.viewer?.spendingByTransactionTags,
    removeZeroAmountTransaction: false,
  });
  return (
    <TagsPage route={Route.AppModal_TagsSummaryModal}>
      <SectionHeader label={label} />
      <TagsSummaryList tagRollups={rollUpRows} alwaysShowLastBorder />
    </TagsPage>
  );
}
