import { render, screen } from '@testing-library/react-native';
import { ScreenLoader } from './ScreenLoader';
import { ScreenTitle } from './ScreenTitle';
import { getTitleWidthClass } from './titleWidthClass';

test.each([
  [374, 'small'],
  [375, 'medium'],
  [414, 'medium'],
  [415, 'large'],
])('in a window with a width of %i px, titles have the size %s', (width, expected) => {
  expect(getTitleWidthClass(width)).toBe(expected);
});

test('a screen title shows styled words without the braces that mark them', async () => {
  const { rerender } = await render(
    <ScreenTitle title="Save {$120, {weight: demibold}}" description="A year" />,
  );
  expect(screen.getByRole('header')).toHaveTextContent('Save $120');
  expect(screen.getByText('A year')).toBeOnTheScreen();
  await rerender(<ScreenTitle title="Save" description="" />);
  expect(screen.getAllByText(/./)).toHaveLength(1);
});

test('the loader covers the screen only while something loads', async () => {
  const { rerender } = await render(<ScreenLoader />);
  expect(screen.toJSON()).toBeNull();
  await rerender(<ScreenLoader loading />);
  expect(screen.getByLabelText('Loading in progress')).toBeBusy();
});
