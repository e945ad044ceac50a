import { Card, ContentRow } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { byDate } from '~/utilities/dates/byDate';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import {
  AppleStatements_AccountFragmentDoc,
  AppleStatements_ViewerFragmentDoc,
} from './AppleStatements.generated';
import { openImportInstructions } from './openImportInstructions';

interface Props {
  account: FragmentType<typeof AppleStatements_AccountFragmentDoc>;
  viewer: FragmentType<typeof AppleStatements_ViewerFragmentDoc>;
  product: AppleProduct;
}

/**
 * Lists the recent months of an account whose data comes from imported statements. Months without a
 * statement get an import button.
 */
export function AppleStatements({ account, viewer, product }: Props) {
  const { mostRecentBalanceHistory } = getFragment(AppleStatements_AccountFragmentDoc, account);
  const statements = mostRecentBalanceHistory.edges.map(({ node }) => node);
  const { transactionHistory } = getFragment(AppleStatements_ViewerFragmentDoc, viewer);
  const months = transactionHistory.toSorted(byDate).reverse();
  return (
    <Card title="Statements">
      {months.map(({ date, amount }, index) => {
        const row = {
          label: formatDate(date, 'LLLL yyyy'),
          border: index < months.length - 1,
        };
        // Each imported statement adds a balance, so a month without a balance has not been
        // imported yet.
        const statement = statements.find((entry) => entry.date?.startsWith(date.slice(0, 7)));
        if (!statement) {
          return (
            <ContentRow
              key={date}
              {...row}
              value={{ text: 'Import Now', color: 'qz-color-text-data' }}
              onPress={() => openImportInstructions(product)}
            />
          );
        }
        // Shows no amount for a savings account, because it has no spending.
        const text = product === 'appleSavings' ? 'Imported' : formatTransactionAmount({ amount });
        return <ContentRow key={date} {...row} value={{ text, color: 'qz-color-text-default' }} />;
      })}
    </Card>
  );
}
