import { render, screen } from '@testing-library/react-native';
import {
  renderMoneyLinearHorizontalLabels as money,
  renderNumericExponentialHorizontalLabels as numeric,
} from './horizontalLabels';

test.each([
  ['a money chart', money, [0, 15_000, 50_000], 50_000, ['$500', '$250', '$0']],
  ['a money chart without any money', money, [0, 0], 50_000, ['$500']],
  ['an exponential chart', numeric, [0, 20, 9000], 9000, ['10K', '1K', '0']],
  ['an exponential chart of zeros', numeric, [0, 0], 1000, ['1,000']],
] as const)('the axis of %s has the right labels', async (_, draw, values, maximum, texts) => {
  await render(draw('qz-color-text-subtle', 'left', values, maximum, 100));
  const shown = screen.getAllByText(/./).map(({ props }) => String(props['children']));
  expect(shown).toEqual(texts);
});
