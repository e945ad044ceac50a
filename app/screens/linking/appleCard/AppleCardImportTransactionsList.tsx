/*
 * Loads the transactions of one import by its ID and lists them below a heading with their number.
 * Until the query has a current answer, the progress view takes the place of the whole page. The
 * button at the bottom only calls `goBack`, since the import itself is already done.
 */
import { DateTime } from 'luxon';
import { Box, ScreenFooter, Text } from '~/component-library';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { PRODUCT_TO_LABEL_MAP } from '~/models/accounts/PRODUCT_TO_LABEL_MAP';
import { pluralize } from '~/utilities/text/pluralize';
import { AppleCardImportInProgress } from './AppleCardImportInProgress';
import { AppleCardImportTransactionsListDocument } from './AppleCardImportTransactionsList.generated';
import { AppleLogo } from './AppleLogo';

interface Props {
  importId: string;
  statementMonth: string;
  product: AppleProduct;
  goBack: () => void;
}

export function AppleCardImportTransactionsList(props: Props) {
  const { importId, statementMonth, product, goBack } = props;
  const label = PRODUCT_TO_LABEL_MAP[product];
  const [{ data, stale }] = useQuery({
    query: AppleCardImportTransactionsListDocument,
    variables: { importId },
    isEssential: true,
  });
  // Stays above the early return, because React needs the same hooks in the same order on every
  // render. It therefore also runs with `undefined` while there is no data.
  const transactions = useMemoizedNodesFromConnection(data?.viewer?.transactions);
  // A stale result counts as no result, so that an outdated number is not shown as the outcome of
  // this import.
  if (!data || stale) return <AppleCardImportInProgress productLabel={label} />;

  // Turns an ISO date such as `2026-02-01` into `February 2026`. The header shows it only if there
  // is at least one transaction.
  const month = DateTime.fromISO(statementMonth).toFormat('LLLL yyyy');
  return (
    <Box flex={1}>
      <Box ph={3} pb={3}>
        <AppleLogo />
        <Text.ParagraphLarge color="qz-color-text-subtle" mt={2}>
          {transactions.length > 0 ? `${label} - ${month}` : `${label} `}
        </Text.ParagraphLarge>
        <Text.HeadingRegular accessibilityRole="header">
          {`${transactions.length} ${pluralize(transactions.length, 'Transaction')} Imported`}
        </Text.HeadingRegular>
      </Box>
      <Box flex={1}>
        <SwipeableTransactionListView transactions={transactions} contentContainerStyle={INSET} />
      </Box>
      <ScreenFooter hasBorder topButton={{ label: 'Done', onPress: goBack }} />
    </Box>
  );
}

const INSET = { paddingBottom: 20 };
