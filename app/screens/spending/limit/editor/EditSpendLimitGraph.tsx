/*
 * Draws past spending as bars and lays the limit over them as a dashed line with a round handle.
 * Both get the same maximum and height, so that they can be compared by eye. A drag is handled by
 * a hook that receives the limit and its setter, and the line moves once the new limit comes back
 * as a prop. The links below the bars lie outside the drag area.
 */
import { GestureDetector } from 'react-native-gesture-handler';
import { Line, Svg } from 'react-native-svg';
import { BannerInline, Box, Card, Icon, Row, useTheme, type ColorName } from '~/component-library';
import type { SpendHistoryEntry } from './getSpendHistory';
import {
  createEditSpendLimitChartBar,
  createEditSpendLimitHistoryGraphLink,
  EditSpendLimitChartBar,
  EditSpendLimitHistoryGraphLink,
} from './graphColumns';
import { useLimitDrag } from './useLimitDrag';

interface Props {
  /**
   * In cents, like the amounts in the history.
   */
  spendLimit: number;
  setLocalSpendLimit: (cents: number) => void;
  spendingHistory: readonly SpendHistoryEntry[];
  /** The color of the bars. */
  color: ColorName;
  height?: number;
}

/**
 * The width and height of the round handle. Half of it is subtracted from the position of the
 * line, so that the center of the handle, not its lower edge, marks the limit.
 */
const HANDLE = 40;

/**
 * Shows the spending of the last months as bars, and the limit as a line that the user can drag.
 */
export function EditSpendLimitGraph({ spendingHistory, color, height = 90, ...limit }: Props) {
  const theme = useTheme();
  // The leading 0 keeps an empty history from giving −Infinity and a history with only negative
  // months from giving a maximum below zero.
  const historyMaximum = Math.max(0, ...spendingHistory.map(({ amount }) => amount));
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  const drag = useLimitDrag({ ...limit, historyMaximum, chartHeight: height });
  // Without a positive amount, there is no scale for bars or a line, so a notice replaces the
  // whole graph.
  if (historyMaximum === 0) {
    return (
      <BannerInline
        variant="primary"
        icon="info"
        body="We didn’t detect any spending for the last 3 months. Be sure to link the account(s) you use for expenses."
      />
    );
  }

  // A limit above the highest bar raises the maximum, which keeps the line inside the chart. With
  // a highest bar of 200,000, a limit of 145,500 puts the line at 145,500 / 200,000 × 90 ≈ 65.5,
  // so the handle's row starts at 45.5. A limit of 300,000 puts the line at the full 90. The early
  // return above rules out a division by zero.
  const maxValue = Math.max(historyMaximum, limit.spendLimit);
  // The box is marked as not collapsable because React Native may otherwise flatten it away, and
  // the gesture detector needs a native view to attach to.
  return (
    <Card variant="secondary">
      <GestureDetector gesture={drag}>
        <Box pt={4.5} collapsable={false} testID="limit-graph">
          <Row height={height} justifyContent="center" alignItems="flex-end">
            {spendingHistory.map((historyItem) => (
              <EditSpendLimitChartBar
                key={historyItem.date}
                barChartBar={createEditSpendLimitChartBar({
                  historyItem,
                  chartHeight: height,
                  maxValue,
                  color,
                })}
              />
            ))}
          </Row>
          <Row
            position="absolute"
            left={0}
            right={0}
            pr={1}
            alignItems="center"
            style={{ bottom: (limit.spendLimit / maxValue) * height - HANDLE / 2 }}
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
        {spendingHistory.map((historyItem) => (
          <EditSpendLimitHistoryGraphLink
            key={historyItem.date}
            graphLink={createEditSpendLimitHistoryGraphLink({ historyItem })}
          />
        ))}
      </Row>
    </Card>
  );
}
