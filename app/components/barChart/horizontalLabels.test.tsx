import { render, screen } from '@testing-library/react-native';
import {
  renderMoneyLinearHorizontalLabels as money,
  renderNumericExponentialHorizontalLabels as numeric,
} from './horizontalLabels';

test.each([
  ['money', money, [0, 15_000, 50_000], 50_000, ['$500', '$250', '$0']],
  ['money, of which there is none', money, [0, 0], 50_000, ['$500']],
  ['a steep scale', numeric, [0, 20, 9000], 9000, ['10K', '1K', '0']],
  ['a steep scale of nothing', numeric, [0, 0], 1000, ['1,000']],
] as const)('an axis of %s', async (_, draw, values, maximum, texts) => {
  await render(draw('qz-color-text-subtle', 'left', values, maximum, 100));
  const shown = screen.getAllByText(/./).map(({ props }) => String(props['children']));
  expect(shown).toEqual(texts);
});
