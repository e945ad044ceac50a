/*
 * Compares the spending of two weeks as two wide bars, the previous week on the left and the
 * current one on the right. Both share a scale in cents that is rounded up to a full step, and a
 * dashed line marks the lower amount across the chart. The visible labels use short date ranges,
 * while the spoken boxes over the bars use full ones.
 */
import { DateTime } from 'luxon';
import { Fragment } from 'react';
import Svg from 'react-native-svg';
import type { WeekBar } from '~/models/weeklyReview/processSpendComparisonData';
import { formatDayToNth } from '~/utilities/dates/formatDayToNth';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { ChartCard } from './ChartCard';
import { Bar, WeekdayLabel, DashedLine, SpokenBar } from './chartParts';

const HEIGHT = 150;
const TOP = 20;
/**
 * Leaves 30 below the bars for the date range, as TOP leaves 20 above the highest bar for its
 * amount.
 */
const BOTTOM = HEIGHT - 30;
const GAP = 16;
const SCALE_STEP_CENTS = 10_000;

/**
 * Names the month once if both dates share it, as in "Mar 3-9", and twice otherwise, as in "Mar
 * 31-Apr 6".
 */
function formatTick({ startDate, endDate }: WeekBar): string {
  const [start, end] = [DateTime.fromISO(startDate), DateTime.fromISO(endDate)];
  return `${start.toFormat('LLL d')}-${end.toFormat(start.month === end.month ? 'd' : 'LLL d')}`;
}

/**
 * Spells the range out for speech, as in "March 3rd to the 9th" or "March 31st to April 6th".
 */
function formatWeekRangeForAccessibility(startDate: string, endDate: string): string {
  const [start, end] = [DateTime.fromISO(startDate), DateTime.fromISO(endDate)];
  const nth = ({ day }: DateTime) => `${day}${formatDayToNth(day)}`;
  return `${start.toFormat('LLLL')} ${nth(start)} to ${start.month === end.month ? 'the' : end.toFormat('LLLL')} ${nth(end)}`;
}

export function WeekVsWeekChart({
  title,
  data,
}: {
  title: string;
  /**
   * The order matters: the previous week comes first. The start dates must differ, because they
   * serve as keys.
   */
  data: readonly [WeekBar, WeekBar];
}) {
  const [{ amount: previous }, { amount: current }] = data;
  // Rounds the larger amount up to the next 10,000 cents, so 23,450 gives 30,000. If both amounts
  // are 0, the fallback of 5 steps gives 50,000 and keeps yOf from dividing by zero.
  const top = (Math.ceil(Math.max(previous, current) / SCALE_STEP_CENTS) || 5) * SCALE_STEP_CENTS;
  // A bar counts as higher only if it exceeds this amount, so two equal weeks get the same color.
  const lower = Math.min(previous, current);
  const yOf = (amount: number) => TOP + (BOTTOM - TOP) * (1 - amount / top);

  return (
    <ChartCard title={title}>
      {(width) => {
        const barWidth = (width - GAP) / 2;
        const xOf = (index: number) => index * (barWidth + GAP);
        // Starts the line at the outer edge of the lower bar. If the current week is lower, the
        // line runs from the full width back to 0.
        const lineStart = previous <= current ? 0 : width;
        return (
          <>
            <Svg width={width} height={HEIGHT} aria-hidden>
              {data.map((week, index) => (
                <Fragment key={week.startDate}>
                  <Bar
                    x={xOf(index)}
                    width={barWidth}
                    top={yOf(week.amount)}
                    bottom={BOTTOM}
                    radius={16}
                    color={
                      week.amount > lower ? 'qz-color-data-secondary' : 'qz-color-data-primary'
                    }
                  />
                  <WeekdayLabel
                    x={xOf(index) + barWidth / 2}
                    y={yOf(week.amount) - 8}
                    color="qz-color-text-default"
                  >
                    {formatWholeAmount(week.amount)}
                  </WeekdayLabel>
                  <WeekdayLabel
                    x={xOf(index) + barWidth / 2}
                    y={BOTTOM + 24}
                    color={index === 0 ? 'qz-color-text-subtle' : 'qz-color-text-default'}
                  >
                    {formatTick(week)}
                  </WeekdayLabel>
                </Fragment>
              ))}
              <DashedLine from={lineStart} to={width - lineStart} y={yOf(lower)} />
            </Svg>
            {data.map(({ startDate, endDate, amount }, index) => (
              <SpokenBar
                key={startDate}
                left={xOf(index)}
                width={barWidth}
                height={BOTTOM}
                label={`${formatWeekRangeForAccessibility(startDate, endDate)}, ${formatWholeAmount(amount)}`}
              />
            ))}
          </>
        );
      }}
    </ChartCard>
  );
}
