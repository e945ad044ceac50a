/*
 * Shows a transaction's related charges as a table, under a header with its logo, name, bar chart
 * and spending history. The query result and a cached copy meet in `useCachedTransaction`:
 * `either` supplies the name, possibly before the query has finished, while `full` controls the
 * parts that need loaded data. Until a name is known, the screen shows a loader and no header.
 */
import {
  Box,
  CVColor,
  ScreenLoader,
  Spinner,
  Text,
  TextIcon,
  useScrollingScreenTitle,
  useTheme,
} from '~/component-library';
import { getTextColor } from '~/components/colors/getTextColor';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { BarChart } from '~/components/recurring/history/BarChart';
import { History } from '~/components/recurring/history/History';
import { LogoHeading } from '~/components/recurring/history/LogoHeading';
import { prepareBarChartData } from '~/components/recurring/history/prepareBarChartData';
import { TitleHeading } from '~/components/recurring/history/TitleHeading';
import { TransactionsTable } from '~/components/recurring/history/TransactionsTable';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { TransactionRelatedHistoryScreenDocument } from './TransactionRelatedHistoryScreen.generated';
import { useCachedTransaction } from './useCachedTransaction';

interface Props {
  transactionId: string;
  /** The colors of the transaction's category. */
  colors: { base: string } | null | undefined;
  title: string;
  setNavigationOptions: SetNavigationOptions;
}

export function TransactionRelatedHistoryScreen({
  transactionId,
  colors,
  title,
  setNavigationOptions,
}: Props) {
  const theme = useTheme();
  // A missing category color falls back to 'gray800'. The rendered color also goes to
  // `getTextColor`, so the color of the letters is chosen to go with this background.
  const color = CVColor.render(colors?.base ?? 'gray800', theme);
  // Both callbacks must stay attached, `onHeaderLayout` to the heading and `onScroll` to the
  // table, for the title to move into the navigation header once the heading scrolls away.
  const { onScroll, onHeaderLayout } = useScrollingScreenTitle({
    setNavigationOptions,
    title,
    color: 'qz-color-text-default',
  });
  const [{ data }] = useQuery({
    query: TransactionRelatedHistoryScreenDocument,
    variables: { transactionId },
    isEssential: true,
  });
  const { full, either } = useCachedTransaction(
    transactionId,
    narrowNodeType(data?.transaction, 'Transaction'),
  );
  // If the transaction has been deleted, uses the name from the previous screen.
  const name = either?.shortName ?? (data && title);

  // This is `false` while the name is unknown. After that, one of three states follows the
  // heading: a spinner without `data`, the notice with `data` but no `full`, or the chart and
  // history with `full`. A cached name can therefore appear above the spinner.
  const header = name !== undefined && (
    <Box gap={2} pb={3} backgroundColor="qz-color-surface-default">
      <Box onLayout={onHeaderLayout}>
        <LogoHeading
          rounded
          logo={
            <TextIcon
              text={name.toUpperCase()}
              charCount={2}
              size={64}
              rounded
              color={color}
              textColor={getTextColor(color, theme)}
            />
          }
        />
        <TitleHeading title={name} />
      </Box>
      {!data && (
        <Box alignItems="center">
          <Spinner />
        </Box>
      )}
      {data && !full && (
        <Text.ParagraphLarge ph={3} color="qz-color-text-subtle">
          This transaction is no longer available.
        </Text.ParagraphLarge>
      )}
      {full && (
        <>
          <BarChart
            data={prepareBarChartData({
              data: full.monthlyTransactionsBarChartData,
              barColor: 'qz-color-data-primary',
            })}
          />
          <History
            transactionConnection={full.relatedTransactions}
            transactionCount={full.relatedTransactions.edges.length}
          />
        </>
      )}
    </Box>
  );
  // The table stays mounted during loading, with an undefined connection until `full` arrives.
  return (
    <>
      <TransactionsTable
        transactionConnection={full?.relatedTransactions}
        header={header}
        onScroll={onScroll}
      />
      <ScreenLoader loading={name === undefined} />
    </>
  );
}
