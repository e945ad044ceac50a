/*
 * Renders the label column of a chart axis for both scales and compares its texts from top to
 * bottom. The positions of the labels are not checked.
 */
import { render, screen } from '@testing-library/react-native';
import {
  renderMoneyLinearHorizontalLabels as money,
  renderNumericExponentialHorizontalLabels as numeric,
} from './horizontalLabels';

test.each([
  [
    'the axis of a money chart shows its maximum, half of that, and $0',
    money,
    [0, 15_000, 50_000],
    50_000,
    ['$500', '$250', '$0'],
  ],
  [
    'the axis of a money chart without any money shows only its maximum',
    money,
    [0, 0],
    50_000,
    ['$500'],
  ],
  [
    'the axis of an exponential chart shows two powers of ten, and 0',
    numeric,
    [0, 20, 9000],
    9000,
    ['10K', '1K', '0'],
  ],
  [
    'the axis of an exponential chart without any values above 0 shows only its maximum',
    numeric,
    [0, 0],
    1000,
    ['1,000'],
  ],
] as const)('labels of a chart axis: %s', async (_, draw, values, maximum, texts) => {
  // The functions return elements and are no components, so they are called directly. The last
  // argument is the chart's height, which only the exponential scale uses.
  await render(draw('qz-color-text-subtle', 'left', values, maximum, 100));
  const shown = screen.getAllByText(/./).map(({ props }) => String(props['children']));
  expect(shown).toEqual(texts);
});
