import { Card, ContentRow } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { byDate } from '~/utilities/dates/byDate';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { AppleStatements_ViewerFragmentDoc } from './AppleStatements.generated';
import { openImportInstructions } from './openImportInstructions';

interface Props {
  viewer: FragmentType<typeof AppleStatements_ViewerFragmentDoc>;
  product: AppleProduct;
}

/** The last months of an account that is filled from its statements, and those still missing. */
export function AppleStatements({ viewer, product }: Props) {
  const { transactionHistory } = getFragment(AppleStatements_ViewerFragmentDoc, viewer);
  const months = transactionHistory.toSorted(byDate).reverse();
  return (
    <Card title="Statements">
      {months.map(({ date, amount }, index) => {
        const row = {
          label: formatDate(date, 'LLLL yyyy'),
          border: index < months.length - 1,
        };
        return amount === 0 ? (
          <ContentRow
            key={date}
            {...row}
            value={{ text: 'Import Now', color: 'qz-color-text-data' }}
            onPress={() => openImportInstructions(product)}
          />
        ) : (
          <ContentRow
            key={date}
            {...row}
            value={{ text: formatTransactionAmount({ amount }), color: 'qz-color-text-default' }}
          />
        );
      })}
    </Card>
  );
}
