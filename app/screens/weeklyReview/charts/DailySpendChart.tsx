/*
 * Draws seven bars, Monday to Sunday, from a list of spend entries, with a dollar axis on the left
 * and a dashed line at the daily average. Entries are totaled per weekday in cents, and the
 * largest total sets the axis ticks, which in turn set the left padding and the vertical scale.
 * The chart card supplies the width, from which the bar positions follow. The drawing is hidden
 * from screen readers, and a spoken box over each bar's column carries the day and amount instead.
 */
import { DateTime, Info } from 'luxon';
import { Fragment } from 'react';
import Svg from 'react-native-svg';
import { calculateTotalSpend, type SpendEntry } from '~/models/weeklyReview/spending';
import { centsToDollars } from '~/utilities/money/centsToDollars';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { ChartCard } from './ChartCard';
import { Bar, WeekdayLabel, DashedLine, SpokenBar } from './chartParts';

const HEIGHT = 128;
const TOP = 10;
const BOTTOM = HEIGHT - 30;
const GAP = 8;
const DAYS = 7;

/**
 * A largest value below 2 gets a top of 100, because a top of 1 would put the middle tick at 0 as
 * well, and ticks serve as React keys. A largest value of 75.5 gives 0, 38 and 76.
 */
function calculateYAxisTicks(largest: number): [number, number, number] {
  const top = largest < 2 ? 100 : Math.round(largest);
  return [0, Math.floor(top / 2), top];
}

/**
 * Widens the label column as the top tick gains digits, so that a label such as $10,000 still
 * fits.
 */
function calculateLeftPadding(top: number): number {
  if (top >= 10_000) return 55;
  return top >= 1000 ? 50 : 40;
}

const formatYAxisTick = (dollars: number) => `$${dollars.toLocaleString('en-US')}`;

export function DailySpendChart({ title, data }: { title: string; data: SpendEntry[] }) {
  // Narrow names repeat, such as T for Tuesday and Thursday, so the long names serve as keys.
  const letters = Info.weekdays('narrow', { locale: 'en-US' });
  // Luxon lists weekdays from Monday and numbers them from 1, hence index + 1. Only the weekday is
  // compared, so entries from two different weeks would add up in the same bar.
  const days = Info.weekdays('long', { locale: 'en-US' }).map((name, index) => ({
    name,
    letter: letters[index]!,
    amount: calculateTotalSpend(
      data.filter(({ date }) => DateTime.fromISO(date).weekday === index + 1),
    ),
  }));
  const ticks = calculateYAxisTicks(centsToDollars(Math.max(...days.map(({ amount }) => amount))));
  const left = calculateLeftPadding(ticks[2]);
  // Keeps the highest bar inside the chart. The top tick is rounded, so it may be slightly lower
  // than this bar.
  const yOf = (dollars: number) => Math.max(0, TOP + (BOTTOM - TOP) * (1 - dollars / ticks[2]));
  // Divides by all seven days, including those without spending. A total of 10,000 cents gives
  // 1,429 cents, drawn at $14.
  const averageDollars = Math.round(centsToDollars(Math.round(calculateTotalSpend(data) / DAYS)));

  return (
    <ChartCard title={title}>
      {(width) => {
        // Seven bars have six gaps. At a width of 368 and a left padding of 40, each bar is (368 -
        // 40 - 48) / 7 = 40 wide, and the second starts at 88.
        const barWidth = (width - left - GAP * (DAYS - 1)) / DAYS;
        const xOf = (index: number) => left + index * (barWidth + GAP);
        return (
          <>
            <Svg width={width} height={HEIGHT} aria-hidden>
              {ticks.map((tick) => (
                <WeekdayLabel key={tick} x={left - 6} y={yOf(tick) + 4} anchor="end">
                  {formatYAxisTick(tick)}
                </WeekdayLabel>
              ))}
              {days.map(({ name, letter, amount }, index) => (
                <Fragment key={name}>
                  {amount > 0 && (
                    <Bar
                      x={xOf(index)}
                      width={barWidth}
                      top={yOf(centsToDollars(amount))}
                      bottom={BOTTOM}
                      radius={6}
                      color="qz-color-data-primary"
                    />
                  )}
                  <WeekdayLabel x={xOf(index) + barWidth / 2} y={BOTTOM + 24}>
                    {letter}
                  </WeekdayLabel>
                </Fragment>
              ))}
              {data.length > 0 && <DashedLine from={left} to={width} y={yOf(averageDollars)} />}
            </Svg>
            {days.map(({ name, amount }, index) => (
              <SpokenBar
                key={name}
                left={xOf(index)}
                width={barWidth}
                height={BOTTOM}
                label={`${name}, ${formatCurrency({ amount })}`}
              />
            ))}
          </>
        );
      }}
    </ChartCard>
  );
}
