/*
 * Shows assets, debt and net worth as three rows, each with its amount and its change over the
 * selected range. Each row gets its own series from the shared history and compares the current
 * amount with it. Assets and debt lead to their tabs, whereas net worth opens an explanation.
 * Below the rows, a toggle controls whether homes count, using the recount props passed through
 * from the parent.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Card,
  CardTitle,
  Chip,
  Icon,
  type IconName,
  IconNode,
  LabelNode,
  Pressable,
  Row,
  useMediaQueries,
  useValueWrapping,
  ValueNode,
} from '~/component-library';
import type { ChartDataPoint } from '~/models/chart/ChartDataPoint';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { getPercentChange } from '~/models/netWorth/changes';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { IncludeHomesInNetWorthToggle, type Recount } from '../page/inclusionToggles';

/**
 * Adds the two parts to a chart point, whose inherited total is the net worth.
 */
export interface SummaryPoint extends ChartDataPoint {
  asset: number;
  debt: number;
}

interface RowProps {
  label: string;
  icon: IconName;
  amount: number;
  /**
   * The row's own values from the selected range. It is empty while a recount runs, so that new
   * amounts are not compared with old history.
   */
  history: readonly number[];
  /**
   * Set for debt, where a fall is good news. It reverses the chip's colors but not its arrow.
   */
  isFallGood?: boolean;
  /** Whether this is the net worth row, whose amount results from the rows for assets and debt. */
  isResult?: boolean;
  onPress: () => void;
}

const GROWING = { flex: 1 } as const;

const getArrow = (direction: 'up' | 'down') =>
  direction === 'down' ? 'arrowDownward' : 'arrowUpward';

/**
 * The chip warns when change.isRise equals isFallGood. Rising assets compare true with false and
 * show success, while rising debt compares true with true and shows a warning. Falling debt
 * compares false with true and shows success again.
 */
function SummaryCardChipContentRow({
  label,
  icon,
  amount,
  history,
  isFallGood = false,
  isResult = false,
  onPress,
}: RowProps) {
  // On narrow screens the chip shows only its arrow. The percentage remains in the accessibility
  // label.
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  const change = getPercentChange(amount, history);
  // Without a change this gives “down”, but then neither the chip nor the accessibility label uses
  // it.
  const direction = change?.isRise ? 'up' : 'down';
  const value = formatScaledAmount(amount);
  // When this is undefined, the row does not wrap, and the label and chip take up the free width
  // instead.
  const wrapping = useValueWrapping(true, label);
  return (
    <Pressable
      accessibilityLabel={`${label}, ${value}${change ? `, ${direction} ${change.percent}%` : ''}`}
      onPress={onPress}
    >
      <Row
        p={2}
        gap={1}
        alignItems="center"
        justifyContent="flex-end"
        wrap={wrapping !== undefined}
        bb={isResult ? 0 : 1}
        borderColor="qz-color-border-default"
      >
        <IconNode icon={{ name: icon, containerColor: 'qz-color-fill-iconContainer' }} mr={0.5} />
        <Row {...(wrapping ?? GROWING)} gap={1} alignItems="center" wrap>
          <LabelNode label={label} />
          {change && (
            <Chip
              label={isNarrow ? '' : `${change.percent}%`}
              iconLeft={getArrow(direction)}
              variant={change.isRise === isFallGood ? 'metricWarningLight' : 'successLight'}
            />
          )}
        </Row>
        <ValueNode
          value={{
            text: value,
            color:
              isResult && amount >= 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default',
          }}
        />
        {isResult && <Icon name="info" color="qz-color-icon-subtle" />}
      </Row>
    </Pressable>
  );
}

/**
 * Opened by the net worth row, which has no tab of its own to go to. “Learn More” leads to the
 * help article on the calculation.
 */
const explainNetWorth = () =>
  void showAlert({
    title: 'Net Worth',
    message:
      'Your net worth is calculated by subtracting your debt from your assets:\n\nNet Worth = Assets - Debt',
    buttons: [
      {
        text: 'Learn More',
        variant: 'primary',
        onPress: () =>
          navigateHomeStack(Route.HomeStack_GrowHelpArticle, {
            helpArticleId: HELP_ARTICLES.FAQ_HowIsMyNetWorthCalculated,
          }),
      },
    ],
  });

interface Props extends Recount {
  relevantHistory: readonly SummaryPoint[];
  navigateToGrowAssets: () => void;
  navigateToGrowDebts: () => void;
  homeAssets: readonly { includeInNetWorth: boolean }[];
  assetTotal: number;
  debtTotal: number;
}

/**
 * The net worth row gets assets minus debt: 300 and 100 give 200, shown in green. Zero is green
 * too, and only a negative result has the default color. The rest props carry the recount state
 * and go to the toggle unchanged.
 */
export const SummaryCard = ({
  relevantHistory,
  navigateToGrowAssets,
  navigateToGrowDebts,
  homeAssets,
  assetTotal,
  debtTotal,
  ...runChange
}: Props) => (
  <Card mb={3} title={<CardTitle title="Summary" />}>
    <SummaryCardChipContentRow
      label="Assets"
      icon="moneyStack"
      amount={assetTotal}
      history={relevantHistory.map(({ asset }) => asset)}
      onPress={() => {
        trackEvent('Dizo Summary Card Assets Tapped');
        navigateToGrowAssets();
      }}
    />
    <SummaryCardChipContentRow
      label="Debt"
      icon="creditCard"
      amount={debtTotal}
      history={relevantHistory.map(({ debt }) => debt)}
      isFallGood
      onPress={() => {
        trackEvent('Dizo Summary Card Debt Tapped');
        navigateToGrowDebts();
      }}
    />
    <SummaryCardChipContentRow
      label="Net Worth"
      icon="moneyBag"
      amount={assetTotal - debtTotal}
      history={relevantHistory.map(({ total }) => total)}
      isResult
      onPress={explainNetWorth}
    />
    <IncludeHomesInNetWorthToggle {...runChange} homeAssets={homeAssets} />
  </Card>
);
