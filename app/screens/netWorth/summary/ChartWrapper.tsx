/*
 * Shows the net worth history chart and, if an account needs attention, a banner below it that
 * leads to the financial accounts settings. The chart card gets the parent's props unchanged, plus
 * the fixed parts for net worth: color, caption, goal direction and the description of a point.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, ContentRow } from '~/component-library';
import {
  VELMOR_ASSET_COLOR,
  VELMOR_DEBT_COLOR,
  VELMOR_NET_WORTH_COLOR,
} from '~/components/netWorth/look';
import type { ChartHistory } from '~/models/chart/ChartDataPoint';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { HistoryChartCard } from '../page/HistoryChartCard';
import type { SummaryPoint } from './SummaryCard';

interface Props {
  history: ChartHistory<SummaryPoint>;
  /**
   * Assets minus debts, so it is negative when the user owes more than they own.
   */
  totalAmount: number;
  /** The selected time range, in months. The summary below the chart shows the same range. */
  range: number;
  setHistoryRange: (months: number) => void;
  isRecounting: boolean;
  /**
   * The text to show while a bank's data is still awaited, or false when nothing is awaited.
   */
  awaited: string | false;
  shouldShowLinkBanner: boolean;
}

/**
 * Splits one point of the history into its three labeled values. It is defined outside the
 * component, so the chart card gets the same function on each render.
 */
const describePoint = ({ asset, debt, total }: SummaryPoint) => ({
  groups: [
    { label: 'Assets', value: asset, stackOrder: 2, color: VELMOR_ASSET_COLOR },
    { label: 'Debt', value: debt, stackOrder: 1, color: VELMOR_DEBT_COLOR },
    { label: 'Net Worth', value: total, stackOrder: 0, color: VELMOR_NET_WORTH_COLOR },
  ],
});

const MasterAccountError = () => (
  <CardClickable
    mt={2}
    onPress={() => {
      trackEvent('Net Worth Link Account Banner Pressed');
      void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
    }}
  >
    <ContentRow
      icon={{ name: 'info', color: 'qz-color-icon-semantic-metricWarning' }}
      label={{
        text: 'An account requires attention',
        color: 'qz-color-text-semantic-metricWarning',
        numberOfLines: 2,
      }}
      indicator="chevronRight"
    />
  </CardClickable>
);

/**
 * The banner flag is taken out first, so that it does not reach the chart card with the other
 * props.
 */
export const ChartWrapper = ({ shouldShowLinkBanner, ...card }: Props) => (
  <>
    <HistoryChartCard
      {...card}
      color={VELMOR_ASSET_COLOR}
      subText="Net Worth"
      goalDirection="up"
      describePoint={describePoint}
    />
    {shouldShowLinkBanner && <MasterAccountError />}
  </>
);
