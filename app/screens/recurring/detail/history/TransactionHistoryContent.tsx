/*
 * Shows a charge's history summary and, below it, a bar chart of its monthly amounts. Both depend
 * on the transactions connection: its number of edges is passed to the summary and also decides
 * whether the chart appears. The bars themselves come from separate data that the caller supplies.
 */
import { Box } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';

import { BarChart } from '~/components/recurring/history/BarChart';
import { History, type HistoryConnection } from '~/components/recurring/history/History';
import { History_TransactionConnectionFragmentDoc } from '~/components/recurring/history/History.generated';
import {
  type BarChartDatum,
  prepareBarChartData,
} from '~/components/recurring/history/prepareBarChartData';
import { Stripes } from './Stripes';

interface Props {
  transactions: HistoryConnection;
  /**
   * If set, only the chart is shown, because the page has its own section about this credit card.
   */
  pairedCreditCardAccount?: object | null | undefined;
  isManual?: boolean | undefined;
  isLiabilityAccount?: boolean | undefined;
  /**
   * May be empty, in which case the chart is left out.
   */
  barChartData: readonly BarChartDatum[];
  /**
   * If false, the chart gets the striped footer.
   */
  isActive: boolean;
}

// The stripes are positioned absolutely, so that they do not make the chart taller.
const InactiveFooter = () => (
  <Box width={16} overflow="hidden" backgroundColor="qz-color-fill-subtle">
    <Box position="absolute" width="100%">
      <Stripes />
    </Box>
  </Box>
);

/**
 * The remaining props are grouped as `charge`, although they are flags about it and not the charge
 * itself.
 */
export function TransactionHistoryContent({ transactions, barChartData, ...charge }: Props) {
  // Counts the edges in the connection as passed in, after any filtering by the caller. With 0
  // edges the chart stays hidden, even if there is bar data.
  const { length } = getFragment(History_TransactionConnectionFragmentDoc, transactions).edges;
  return (
    <Box gap={1}>
      {!charge.pairedCreditCardAccount && (
        <History
          transactionConnection={transactions}
          transactionCount={length}
          manual={charge.isManual}
          isLiabilityAccount={charge.isLiabilityAccount}
        />
      )}
      {barChartData.length > 0 && length > 0 && (
        <BarChart
          data={prepareBarChartData({ data: barChartData, barColor: 'qz-color-data-primary' })}
          footer={charge.isActive ? undefined : <InactiveFooter />}
        />
      )}
    </Box>
  );
}
