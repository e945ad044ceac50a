/*
 * Checks the roles and label padding of chips and the number of carousel dots, using the rendered
 * elements and their styles.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useSharedValue } from 'react-native-reanimated';
import { CarouselPagination } from './CarouselPagination';
import { Chip } from './Chip';

test('a chip is a button only when it can be pressed', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<Chip label="Travel" testID="chip" />);
  expect(screen.getByTestId('chip').props).toMatchObject({ accessibilityRole: 'text' });
  // The default touch area applies to the button only and must not reach the plain box.
  expect(screen.getByTestId('chip').props).not.toHaveProperty('hitSlop');
  await rerender(<Chip label="Travel" isSelected onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { selected: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the label of a chip has padding next to an icon or a logo', async () => {
  const paddings = async (element: React.ReactElement) => {
    await render(element);
    const style = screen.getByText('Travel').props['style'] as object;
    // Styles may be nested arrays, so they are flattened and merged, with later entries replacing
    // earlier ones.
    const flat = Object.assign({}, ...[style].flat(9)) as Record<string, number>;
    return [flat['paddingLeft'], flat['paddingRight']];
  };
  expect(await paddings(<Chip label="Travel" />)).toEqual([undefined, undefined]);
  expect(await paddings(<Chip label="Travel" iconRight="close" />)).toEqual([undefined, 4]);
  expect(await paddings(<Chip label="Travel" iconLeft="info" />)).toEqual([4, undefined]);
  // An empty logo object still counts as a logo, so the label gets its left padding of 4 px.
  expect(await paddings(<Chip label="Travel" logo={{}} />)).toEqual([4, undefined]);
});

test('a carousel shows one dot for each page and hides the dots from screen readers', async () => {
  // `useSharedValue` is a hook, so it has to be called inside a component.
  const Pages = ({ data }: { data: string[] }) => (
    <CarouselPagination data={data} progress={useSharedValue(0)} />
  );
  await render(<Pages data={['one']} />);
  // Splitting at the radius of a dot gives one more piece than there are matches.
  const dots = () => JSON.stringify(screen.toJSON()).split('"borderRadius":4').length - 1;
  const single = dots();
  await render(<Pages data={['one', 'two', 'three']} />);
  expect(dots()).toBe(3 * single);
  // Without this check, the comparison above would also pass with no dots, as 0 equals 3 * 0.
  expect(single).toBeGreaterThan(0);
  expect(screen.toJSON()).toMatchObject({ props: { accessibilityElementsHidden: true } });
});
