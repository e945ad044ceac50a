/*
 * Turns monthly totals, which arrive as a month number and formatted dollar text, into chart
 * entries with one bar each. The text is parsed into cents once, and both the bar's value and its
 * outer label come from that number.
 */
import { DateTime } from 'luxon';

import type { ColorName } from '~/component-library';
import { formatDate } from '~/utilities/dates/formatDate';
import { dollarsToCents } from '~/utilities/money/dollarsToCents';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * A month's total from the API. For example, `{ label: '3', value: '$1,234.56' }` is the total for
 * March.
 */
export interface BarChartDatum {
  label: string;
  value: string;
}

export interface Bar {
  value: number;
  color: ColorName;
  outerLabel: string;
  outerLabelColor: ColorName;
  innerLabel?: string;
  outlierColor: ColorName;
  outlierBorderColor?: ColorName;
  outlierArrowColor?: ColorName;
}

export interface BarChartEntry {
  date: string;
  label: string;
  bars: Bar[];
}

interface Options {
  data: readonly BarChartDatum[];
  barColor: ColorName;
}

export const prepareBarChartData = ({ data, barColor }: Options): BarChartEntry[] =>
  data.map(({ label: month, value: text }) => {
    // Padding turns '3' into '03', so that the result is an ISO date such as `2024-03-01` if the
    // current year is 2024.
    const date = `${DateTime.now().year}-${month.padStart(2, '0')}-01`;
    // `Number` returns NaN for text with a dollar sign or a comma, so both are removed first:
    // '$1,234.56' becomes 1234.56 and then 123456 cents.
    const value = dollarsToCents(Number(text.replace(/[$,]/g, '')));
    const bar: Bar = {
      value,
      color: barColor,
      outerLabel: formatWholeAmount(value),
      outerLabelColor: 'qz-color-text-default',
      outlierColor: barColor,
      outlierBorderColor: 'qz-component-badge-border',
      outlierArrowColor: 'qz-color-icon-alwaysLight',
    };
    return { date, label: formatDate(date, 'MMM'), bars: [bar] };
  });
