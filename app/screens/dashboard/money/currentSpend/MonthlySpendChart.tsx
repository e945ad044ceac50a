/*
 * Plots running totals as an SVG line chart with text labels laid over it. The totals and the
 * amounts they are compared with first set a common vertical scale. Two functions then map a day
 * index and an amount to pixels, and the lines, the dot and the labels take their places from
 * them. Both exported charts share this drawing and differ in whether they pass a limit.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { DateTime } from 'luxon';
import { Circle, Line, Path, Svg } from 'react-native-svg';
import { Box, Row, Text, useMediaQueries, useTheme } from '~/component-library';
import { CARD_CHART_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import type { SpendChartData } from '~/models/spending/getChartData';

interface Props {
  data: SpendChartData;
  /** If set, the chart shows this limit instead of last month's spending. */
  limit?: { amount: number; label: string } | undefined;
}

// In px.
const CARD_MARGIN = 16;
const INSET = 24;
const AXIS_HEIGHT = 21;
const PLOT_HEIGHT = CARD_CHART_HEIGHT - AXIS_HEIGHT;
const TOP = 12;
const LABEL_WIDTH = 40;
/**
 * An estimate that stands in for measuring the text when checking whether the name of the dotted
 * line collides with the dot.
 */
const LETTER_WIDTH = 6;

/**
 * This curve passes through each point without overshooting, so it shows no dip or peak between
 * two days that the totals do not have.
 */
const toPath = line().curve(curveMonotoneX);

/**
 * Draws the total spending of this month up to today, and compares it with last month or with a
 * limit.
 */
function RunningTotal({ data, limit }: Props) {
  const { color } = useTheme();
  const width = useMediaQueries().screenWidth - 2 * CARD_MARGIN;
  // Needs at least one entry. Index 0 is drawn at the left end and labeled with this date, so the
  // list must start on the first day of the month.
  const month = DateTime.fromISO(data.currentCumulative[0]!.date);
  const days = month.daysInMonth!;

  const current = data.currentCumulative.map(({ amount }) => amount);
  // A limit becomes a flat line across the month. Last month is cut to the length of this one: in
  // a 30-day month a 31st day would lie beyond the right end of the axis. A shorter last month
  // simply ends earlier.
  const compared = limit
    ? Array.from({ length: days }, () => limit.amount)
    : data.previousCumulative.slice(0, days).map(({ amount }) => amount);
  // Refunds can make a total negative, so the chart may start below 0.
  const low = Math.min(0, ...current, ...compared);
  // The range is at least 1, so y does not divide by zero when all amounts are 0.
  const high = Math.max(low + 1, ...current, ...compared);
  // Days count from 0, so 30 days make 29 steps: day 0 lies at INSET and day 29 at width - INSET.
  const x = (day: number) => INSET + (day / (days - 1)) * (width - 2 * INSET);
  // Screen coordinates grow downward, so the scale is flipped. With low 0 and high 40,000, the
  // amount 40,000 lands at TOP, 0 at PLOT_HEIGHT and 20,000 halfway between.
  const y = (amount: number) => PLOT_HEIGHT - ((amount - low) / (high - low)) * (PLOT_HEIGHT - TOP);
  const pathOf = (amounts: number[]) => toPath(amounts.map((sum, day) => [x(day), y(sum)])) ?? '';

  const todayX = x(current.length - 1);
  // The last compared point sets the height of the name. Without a limit, last month's list must
  // therefore have an entry.
  const comparedY = y(compared.at(-1)!);
  const name = limit?.label ?? month.minus({ months: 1 }).toFormat('MMM');
  // The name of the dotted line appears below the line. If today's dot or the axis is in the way,
  // the name appears above.
  const dotY = y(data.currentTotal);
  // For the name “Budget” the estimate is 6 * 6 + 24 = 60, so the dot matters once it is less than
  // 60 px from the right end of the axis and less than 28 px below the dotted line.
  const isDotInTheWay =
    todayX > width - INSET - name.length * LETTER_WIDTH - 24 &&
    dotY > comparedY &&
    dotY < comparedY + 28;
  const isAbove = isDotInTheWay || comparedY > PLOT_HEIGHT - 22;
  const blue = color('qz-color-data-primary');
  // A date closer than 40 * 1.4 = 56 px to today is left blank, so it does not run into the
  // “Today” label. The empty text stays in the row, because space-between needs two children to
  // keep the other date at its end.
  const dayLabel = (day: DateTime, at: number) => (
    <Text.CaptionSmall color="qz-color-text-subtle">
      {Math.abs(todayX - at) < LABEL_WIDTH * 1.4 ? '' : day.toFormat('MMM d')}
    </Text.CaptionSmall>
  );

  // The filled area follows the line, drops to the zero line, runs back to the left end and
  // closes. With a single point, d3 already ends the path with Z, so that Z is removed before the
  // area is continued.
  return (
    <Box height={CARD_CHART_HEIGHT} importantForAccessibility="no-hide-descendants">
      <Svg width={width} height={PLOT_HEIGHT + 6}>
        <Path
          d={`${pathOf(current).replace(/Z$/, '')}V${y(0)}H${INSET}Z`}
          fill={color('qz-color-data-primary-areafill')}
        />
        <Line
          x1={INSET}
          x2={width - INSET}
          y1={y(0)}
          y2={y(0)}
          stroke={color('qz-color-border-default')}
        />
        <Path
          d={pathOf(compared)}
          fill="none"
          stroke={color('qz-color-data-tertiary')}
          strokeWidth={1.5}
          strokeDasharray="1 4"
          strokeLinecap="round"
        />
        <Path d={pathOf(current)} fill="none" stroke={blue} strokeWidth={2} strokeLinecap="round" />
        <Circle
          cx={todayX}
          cy={dotY}
          r={5.5}
          fill={blue}
          stroke={color('qz-color-fill-default')}
          strokeWidth={2}
        />
      </Svg>
      <Box position="absolute" top={comparedY + (isAbove ? -19 : 7)} right={INSET}>
        <Text.CaptionSmall color="qz-color-text-subtle">{name}</Text.CaptionSmall>
      </Box>
      <Row
        position="absolute"
        top={PLOT_HEIGHT + 4}
        left={INSET}
        right={INSET}
        justifyContent="space-between"
      >
        {dayLabel(month, INSET)}
        {dayLabel(month.endOf('month'), width - INSET)}
      </Row>
      <Box
        position="absolute"
        top={PLOT_HEIGHT + 4}
        left={todayX - LABEL_WIDTH / 2}
        minWidth={LABEL_WIDTH}
      >
        <Text.CaptionSmall weight="demibold" align="center">
          Today
        </Text.CaptionSmall>
      </Box>
    </Box>
  );
}

export const MonthlySpendChart = ({ data }: Pick<Props, 'data'>) => <RunningTotal data={data} />;

export const MonthlySpendChartExperiment = (props: Required<Props>) => <RunningTotal {...props} />;
