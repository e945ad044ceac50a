/*
 * Words the title above a list of refunds, either for spending as a whole or for one category. The
 * category variant loads the label of its category and then renders the general title with its own
 * place and ending.
 */
import { ScreenTitle } from '~/component-library';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { RefundSpendCategoryScreenTitleDocument } from './RefundSpend.generated';

interface Props {
  transactionCount: number;
  place?: string | undefined;
  ending?: string;
}

export function RefundSpendTitle({
  transactionCount,
  place = 'spending categories',
  ending = '',
}: Props) {
  // Only exactly 1 is singular, so 0 gives “These refunds”.
  const [these, refunds] = transactionCount === 1 ? ['This', 'refund'] : ['These', 'refunds'];
  return (
    <ScreenTitle
      title={`You have ${transactionCount} ${refunds} in your ${place}`}
      description={`${these} ${refunds} may impact your spending totals and percentages${ending}.`}
    />
  );
}

export function RefundSpendCategoryScreenTitle(props: {
  transactionCount: number;
  transactionCategoryId: string;
}) {
  const [{ data }] = useQuery({
    query: RefundSpendCategoryScreenTitleDocument,
    variables: { transactionCategoryId: props.transactionCategoryId },
  });
  // Undefined until the query has loaded. The title then gets undefined as its place, which makes
  // the default “spending categories” apply.
  const label = narrowNodeType(data?.transactionCategory, 'TransactionCategory')?.label;
  return (
    <RefundSpendTitle
      transactionCount={props.transactionCount}
      place={label ? `${label} category` : undefined}
      ending=" for this category"
    />
  );
}
