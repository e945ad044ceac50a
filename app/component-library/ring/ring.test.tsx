/*
 * Tests the ring from its arithmetic up to what it shows and announces. The dash patterns are
 * converted back into start and end positions, which are easier to compare than offsets, and the
 * rendered rings are checked for visible texts and accessibility labels.
 */
import { render, screen } from '@testing-library/react-native';
import { getRingDashes } from './getRingDashes';
import { normalizePercent } from './normalizePercent';
import { ProgressRing } from './ProgressRing';
import { ProgressRingCategory } from './ProgressRingCategory';

/** Returns where the visible dash starts and ends along the circle. */
function getSpan(
  dashes: { strokeDasharray: [number, number]; strokeDashoffset: number } | null,
  circumference: number,
) {
  if (!dashes) return null;
  const [drawn, empty] = dashes.strokeDasharray;
  const offset = dashes.strokeDashoffset % (drawn + empty);
  // An offset within the dash means that the circle begins partway through it. Otherwise, the
  // circle begins in the empty space and the next dash follows after the rest of the period. For
  // the track at 50%, the period is 172.4 and the offset 112.2, so the arc starts at 60.1.
  const start = offset < drawn ? 0 : drawn + empty - offset;
  const end = offset < drawn ? drawn - offset : start + drawn;
  return [start, Math.min(end, circumference)].map((length) => Math.round(length * 10) / 10);
}

test.each<[number, number[] | null, number[] | null]>([
  [0, null, [0, 116.2]],
  [0.5, [0, 58.1], [60.1, 114.2]],
  // At 98%, the gaps at both ends of the remaining arc leave no room for the arc itself.
  [0.98, [0, 113.9], null],
  [1, [0, 116.2], null],
])(
  'the filled and the remaining arc of a small ring match the progress %p',
  (progress, done, left) => {
    const dashes = getRingDashes(progress, 'small');
    const circumference = 2 * Math.PI * dashes.radius;
    expect(getSpan(dashes.done, circumference)).toEqual(done);
    expect(getSpan(dashes.left, circumference)).toEqual(left);
  },
);

// Infinity gives 0 and not 1, because the check for a finite number comes before the limits.
test.each([
  [undefined, 0],
  [NaN, 0],
  [Infinity, 0],
  [-1, 0],
  [0.42, 0.42],
  [1.2, 1],
])('the progress %p is shown as %p', (value, expected) => {
  expect(normalizePercent(value)).toBe(expected);
});

test('screen readers announce a progress ring’s label and value even if the ring does not show them', async () => {
  await render(<ProgressRing size="medium" progress={0.42} label="Savings" value="$420" />);
  expect(screen.queryByText('$420')).toBeNull();
  expect(screen.getByRole('progressbar', { name: 'Savings $420' }).props).toMatchObject({
    accessibilityValue: { text: '42%' },
  });
  await screen.rerender(<ProgressRing size="large" value="$420" label="Savings" />);
  expect(screen.getByText('$420')).toBeOnTheScreen();
  expect(screen.queryByText('Savings')).toBeNull();

  // Unlike ProgressRing, the category ring shows no value at the large size, so the text is found
  // only in the label.
  const category = { category: 'groceries', categoryColor: 'green600', value: '$420' };
  await screen.rerender(<ProgressRingCategory size="large" {...category} />);
  expect(screen.queryByText('$420')).toBeNull();
  expect(screen.getByLabelText('Transaction category: groceries $420')).toBeOnTheScreen();
});
