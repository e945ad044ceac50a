/*
 * Checks how a value is fitted to a range and its steps, first with `snapToStep` alone, then
 * through the accessibility actions of a rendered slider.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Slider } from './Slider';
import { snapToStep } from './steps';

// Steps count from the minimum, not from 0: with minimum 1 and step 4 the stops are 1, 5 and 9, so
// 9.6 gives 9. The result for 0.31 must be exactly 0.3, although 3 * 0.1 is 0.30000000000000004 in
// floating point. NaN gives the minimum.
test.each([
  [-3, { minimum: 0, maximum: 10, step: 1 }, 0],
  [99, { minimum: 0, maximum: 10, step: 1 }, 10],
  [7.4, { minimum: 0, maximum: 10, step: 5 }, 5],
  [0.31, { minimum: 0, maximum: 1, step: 0.1 }, 0.3],
  [9.6, { minimum: 1, maximum: 10, step: 4 }, 9],
  [5, { minimum: 5, maximum: 5, step: 1 }, 5],
  [NaN, { minimum: 2, maximum: 5, step: 1 }, 2],
])('the value %s on the range %j snaps to %s', (value, range, expected) => {
  expect(snapToStep(value, range)).toBe(expected);
});

const now = () => screen.getByTestId('it').props.accessibilityValue;
const act = (actionName: string) =>
  fireEvent(screen.getByTestId('it'), 'accessibilityAction', { nativeEvent: { actionName } });

test('a slider moves only when the user moves it, and stops at its maximum', async () => {
  const onValueChange = jest.fn();
  const slider = (value: number) => (
    <Slider
      testID="it"
      value={value}
      maximumValue={20}
      step={10}
      onValueChange={onValueChange}
      accessibilityIncrements={['none', 'some', 'all']}
    />
  );
  await render(slider(10), { wrapper: GestureHandlerRootView });
  // A new `value` prop does not move the slider: it stays at 10, its value at the first render.
  await screen.rerender(slider(0));
  expect(now()).toMatchObject({ now: 10, text: 'some' });
  // The first action goes from 10 to the maximum, 20. The second changes nothing and must not
  // report a value, hence the single call below.
  await act('increment');
  await act('increment');
  expect(now()).toMatchObject({ now: 20, text: 'all' });
  expect(onValueChange.mock.calls).toEqual([[20]]);
});
