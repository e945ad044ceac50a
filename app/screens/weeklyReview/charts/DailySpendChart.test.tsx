/*
 * Tests the two weekly review charts through what they expose: the accessibility labels of the
 * bars, and the text and position of the drawn SVG elements.
 */
import { render, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';
import { StyleSheet } from 'react-native';
import { DailySpendChart } from './DailySpendChart';
import { WeekVsWeekChart } from './WeekVsWeekChart';

const getNames = () => screen.getAllByRole('image').map(({ props }) => props['accessibilityLabel']);

test('the daily spending chart adds up the purchases of each day', async () => {
  // The chart renders under a Spanish locale, yet its labels must be in English. The locale is
  // global, so it is reset right after rendering.
  Settings.defaultLocale = 'es';
  const data = [
    { date: '2025-03-03', amount: 1234 },
    { date: '2025-03-09', amount: 2000 },
    { date: '2025-03-03', amount: 66 },
  ];
  await render(<DailySpendChart title="" data={data} />);
  Settings.defaultLocale = 'en-US';
  // The two Monday purchases, 1234 and 66 cents, are not adjacent in the data but add up to
  // $13.00. A day without purchases still gets a bar.
  expect([getNames()[0], getNames()[1], getNames()[6]]).toEqual([
    'Monday, $13.00',
    'Tuesday, $0',
    'Sunday, $20.00',
  ]);
});

test('the chart that compares two weeks shows each week’s amount above its dates', async () => {
  const data = [
    { startDate: '2025-01-27', endDate: '2025-02-02', amount: 8000 },
    { startDate: '2025-02-03', endDate: '2025-02-09', amount: 7001 },
  ] as const;
  await render(<WeekVsWeekChart title="" data={data} />);
  expect(getNames()).toEqual(['January 27th to February 2nd, $80', 'February 3rd to the 9th, $70']);
  // A bar's horizontal center is its left edge plus half its width, which is where its texts
  // should be anchored.
  const bars = screen.getAllByRole('image').map(({ props }) => StyleSheet.flatten(props['style']));
  const centers = bars.map(({ left, width }) => left + width / 2);
  const words = screen.container.queryAll(({ type }) => type === 'RNSVGTSpan');
  expect(words.map(({ props }) => props['content'])).toEqual([
    '$80',
    'Jan 27-Feb 2',
    '$70',
    'Feb 3-9',
  ]);
  const texts = screen.container.queryAll(({ type }) => type === 'RNSVGText');
  // Each bar has two texts, the amount and the dates, so each center is expected twice.
  expect(texts.map(({ props }) => props['x'][0])).toEqual([
    centers[0],
    centers[0],
    centers[1],
    centers[1],
  ]);
});
