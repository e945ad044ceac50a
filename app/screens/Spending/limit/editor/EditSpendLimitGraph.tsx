/*
 * Draws past spending as bars and the limit as a dashed line on the same scale, so the two can be
 * compared by eye. The limit itself lives with the parent: a drag reports a new value through
 * setLocalSpendLimit, and the line moves when that value comes back as spendLimit. Without any
 * spending there is no scale to draw on, and a banner takes the place of the chart.
 */
import { GestureDetector } from 'react-native-gesture-handler';
import { Line, Svg } from 'react-native-svg';
import { BannerInline, Box, Card, Icon, Row, useTheme, type ColorName } from '~/component-library';
import type { AmountOnDay } from '~/models/spending/getCumulativesForMonth';
import { EditSpendLimitChartBar, EditSpendLimitHistoryGraphLink } from './graphColumns';
import { useLimitDrag } from './useLimitDrag';

interface Props {
  spendLimit: number;
  /**
   * Called during the drag for each changed value, not once at its end.
   */
  setLocalSpendLimit: (cents: number) => void;
  spendingHistory: readonly AmountOnDay[];
  /** Of the bars. */
  color: ColorName;
  height?: number;
}

/**
 * Half of this is taken off the line's bottom offset, so that the middle of the handle, and not
 * its lower edge, sits at the limit.
 */
const HANDLE = 40;

/** The last months as bars, and the limit as a line across them that can be dragged. */
export function EditSpendLimitGraph({ spendingHistory, color, height = 90, ...limit }: Props) {
  const theme = useTheme();
  // The leading 0 covers an empty history, where Math.max would give -Infinity, and months with
  // only negative amounts. Both end in the banner.
  const historyMaximum = Math.max(0, ...spendingHistory.map(({ amount }) => amount));
  // Must stay above the early return, because hooks have to run in the same order on each render.
  const drag = useLimitDrag({ ...limit, historyMaximum, chartHeight: height });
  if (historyMaximum === 0) {
    return (
      <BannerInline
        variant="primary"
        icon="info"
        body="We didn’t detect any spending for the last 3 months. Be sure to link the account(s) you use for expenses."
      />
    );
  }

  // Counting the limit in keeps the line inside the chart: once it passes the tallest bar, the
  // bars shrink instead. It is above zero here, so the division below holds.
  const maxValue = Math.max(historyMaximum, limit.spendLimit);
  // With a highest month of 300, a limit of 400 and a height of 90, that bar is 67.5 high and the
  // line sits at 90. Negative amounts are drawn as 0.
  const toHeight = (amount: number) => (Math.max(0, amount) / maxValue) * height;
  return (
    <Card variant="secondary">
      <GestureDetector gesture={drag}>
        <Box pt={4.5} collapsable={false} testID="limit-graph">
          <Row height={height} justifyContent="center" alignItems="flex-end">
            {spendingHistory.map(({ date, amount }) => (
              <EditSpendLimitChartBar
                key={date}
                amount={amount}
                height={toHeight(amount)}
                color={color}
              />
            ))}
          </Row>
          <Row
            position="absolute"
            left={0}
            right={0}
            pr={1}
            alignItems="center"
            style={{ bottom: toHeight(limit.spendLimit) - HANDLE / 2 }}
          >
            <Box flex={1}>
              <Svg width="100%" height={1}>
                <Line
                  x2="100%"
                  y1={0.5}
                  y2={0.5}
                  stroke={theme.color('qz-color-border-bold')}
                  strokeDasharray="4 4"
                />
              </Svg>
            </Box>
            <Box
              width={HANDLE}
              height={HANDLE}
              alignItems="center"
              justifyContent="center"
              borderRadius="qz-dimension-border-radius-round"
              backgroundColor="qz-color-fill-bold"
            >
              <Icon name="move" color="qz-color-icon-inverse" />
            </Box>
          </Row>
        </Box>
      </GestureDetector>
      <Row justifyContent="center" pt={1} pb={1.5} pointerEvents="box-none">
        {spendingHistory.map(({ date }) => (
          <EditSpendLimitHistoryGraphLink key={date} date={date} />
        ))}
      </Row>
    </Card>
  );
}
