/*
 * Tests `Pressable`: its feedback while touched, what screen readers can reach, and how it drops
 * accidental second taps. The press-blocking tests run twice, with the phone and the browser
 * implementation of `blockPresses`, on a fake clock that they move by hand.
 */
import { act, cleanup, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { haptics } from '~/platform/haptics/haptics';
import { blockAccidentalPresses } from './accidentalPresses';
import * as browserHalf from './blockPresses.web';
import { Pressable } from './Pressable';

/**
 * `requireActual` bypasses the mock below, which would otherwise return wrappers that call
 * themselves.
 */
const phoneHalf = jest.requireActual<typeof browserHalf>('./blockPresses');
/**
 * Jest lets a mock factory refer to an outer variable like this one because its name starts with
 * `mock`.
 */
let mockModule = phoneHalf;
jest.mock('./blockPresses', () => ({
  // The wrapper reads `mockModule` at call time. That allows the tests to switch halves without
  // loading `Pressable` again, and the factory can run before the variable is initialized.
  blockPresses: (...given: Parameters<typeof browserHalf.blockPresses>) =>
    mockModule.blockPresses(...given),
  isPressBlocked: (...given: Parameters<typeof browserHalf.isPressBlocked>) =>
    mockModule.isPressBlocked(...given),
}));
jest.mock('~/platform/haptics/haptics', () => ({
  haptics: { selection: jest.fn(), impact: jest.fn(), notification: jest.fn() },
}));

const opacityOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props.style).opacity as number | undefined;

// All callbacks write to one list, so the final check covers their order as well as their number.
test('a pressable fades while it is touched, and vibrates before its action runs', async () => {
  const calls: unknown[] = [];
  jest.mocked(haptics.impact).mockImplementation((strength) => calls.push(strength));
  await render(
    <Pressable
      testID="it"
      haptic
      opacity={0.9}
      onPress={() => calls.push('press')}
      onPressChanged={(isPressed) => calls.push(isPressed)}
    >
      {({ isPressed }) => <Text>{isPressed ? 'down' : 'up'}</Text>}
    </Pressable>,
  );
  await fireEvent(screen.getByTestId('it'), 'pressIn');
  expect(opacityOf('it')).toBe(0.3);
  expect(screen.getByText('down')).toBeOnTheScreen();
  await fireEvent(screen.getByTestId('it'), 'pressOut');
  expect(opacityOf('it')).toBe(0.9);
  // `fireEvent.press` calls the press handler without touching down first, so it adds no further
  // true or false to the list.
  await fireEvent.press(screen.getByTestId('it'));
  expect(calls).toEqual([true, false, 'medium', 'press']);
});

test('a disabled pressable gets `accessible: false` only after its first layout', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<Pressable testID="it" isDisabled onPress={onPress} />);
  const isExposed = () =>
    screen.getByTestId('it', { includeHiddenElements: true }).props.accessible as boolean;
  expect(isExposed()).toBe(true);
  // No native layout runs in a test, so the handler is called by hand, inside `act` so that its
  // state update is rendered.
  await act(() => screen.getByTestId('it').props.onLayout({}));
  expect(isExposed()).toBe(false);
  await userEvent.press(screen.getByTestId('it'));
  expect(onPress).not.toHaveBeenCalled();
  await rerender(<Pressable testID="it" onPress={onPress} />);
  expect(isExposed()).toBe(true);
});

// The last value of a row is the expectation for both properties. `HostPressable.android.tsx` sets
// them together, and only for a pressable that is inaccessible but not disabled.
test.each([
  ['is ignored if it is not accessible', { accessible: false }, false],
  ['can be reached while it is disabled', { accessible: false, isDisabled: true }, true],
  ['can be reached while it is enabled', {}, true],
])('with TalkBack, a pressable %s', async (_, props, isControl) => {
  await render(<Pressable testID="it" onPress={jest.fn()} {...props} />);
  const { focusable, importantForAccessibility } = screen.getByTestId('it').props;
  expect([focusable, importantForAccessibility !== 'no']).toEqual([isControl, isControl]);
});

test('a pressable with React Native’s own `disabled` property ignores presses', async () => {
  const onPress = jest.fn();
  await render(<Pressable testID="it" accessibilityRole="none" disabled onPress={onPress} />);
  await userEvent.press(screen.getByTestId('it'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('it').props).toMatchObject({
    accessible: true,
    accessibilityRole: 'none',
  });
});

describe.each([
  ['a phone', phoneHalf, 'timestamp'],
  ['a browser', browserHalf, 'timeStamp'],
])('when a new page has appeared on %s', (_, half, ownTime) => {
  let now = 0;
  const onPress = jest.fn();
  // `onPress` comes after the spread, so each button reports its own name whatever props it is
  // given.
  const open = (name: string, props: Partial<ComponentProps<typeof Pressable>> = {}) => (
    <Pressable testID={name} {...props} onPress={() => onPress(name)} />
  );
  const NAMES = ['Continue', 'Spending', 'Back'];
  const press = (name: string) => fireEvent.press(screen.getByTestId(name));

  beforeEach(async () => {
    // Each test starts later than the one before, because the time of the last press is not reset.
    now += 10_000;
    jest.useFakeTimers();
    // The tests take the times of taps from `Date.now()`, so `performance.now()` must use the same
    // clock.
    performance.now = () => Date.now();
    // The fake clock starts at the real time, so the first test begins 10 seconds ahead of it and
    // the second 20.
    jest.advanceTimersByTime(now);
    mockModule = half;
    Object.assign(globalThis, { document: { documentElement: { dataset: {} } } });
    half.blockPresses(0, []);
    onPress.mockClear();
    await render(
      <>
        {open('Continue')}
        {open('Back', { actsAtOnce: true })}
        {open('Spending', { accessibilityRole: 'tab' })}
      </>,
    );
  });
  afterEach(async () => {
    // Unmounts while the fake timers are still installed, so that components clear their timers on
    // the clock that created them.
    await cleanup();
    jest.useRealTimers();
  });

  // The page appears 30 ms after the first tap, and the rest of the gap follows: for 150 ms, that
  // is 30 + 120. Even "Back" is ignored then, because the first tap was on "Continue".
  test.each([60, 150, 300])(
    'the page ignores the second of two taps that are %d ms apart',
    async (gap) => {
      await press('Continue');
      jest.advanceTimersByTime(30);
      blockAccidentalPresses();
      jest.advanceTimersByTime(gap - 30);
      for (const name of NAMES) await press(name);
      expect(onPress.mock.calls.flat()).toEqual(['Continue']);
      jest.advanceTimersByTime(400);
      await press('Continue');
      expect(onPress).toHaveBeenCalledTimes(2);
    },
  );

  // No time passes between the presses here. "Back" still reacts after either button, but the tab
  // reacts only if a tab was pressed before.
  test.each([
    ['Back', ['Back']],
    ['Spending', ['Spending', 'Back']],
  ])(
    'right after a press on %s has opened a page, only these buttons react: %j',
    async (pressed, atHand) => {
      await press(pressed);
      // Drops the press that opened the page, so only the presses after it are compared.
      onPress.mockClear();
      blockAccidentalPresses();
      for (const name of NAMES) await press(name);
      expect(onPress.mock.calls.flat()).toEqual(atHand);
    },
  );

  // The tap made at 150 ms arrives at 900 ms and is still ignored, so the time stored in the event
  // counts and not the time of arrival.
  test('a tap right after the new page appears is ignored, even if the app receives the tap late', async () => {
    const touched = Date.now();
    const tap = (gap: number) =>
      fireEvent.press(screen.getByTestId('Continue'), {
        nativeEvent: { timestamp: undefined, detail: 1, [ownTime]: touched + gap },
      });
    await tap(0);
    blockAccidentalPresses();
    jest.advanceTimersByTime(900);
    await tap(150);
    expect(onPress).toHaveBeenCalledTimes(1);
    await tap(900);
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  // `blockAccidentalPresses` is not called here, so the press on "Go" alone must protect the
  // button that takes its place.
  test('a double tap does not also press a button that replaces the tapped one', async () => {
    const Step = () => {
      const [isStarted, setIsStarted] = useState(false);
      const start = () => setIsStarted(true);
      // The `View` changes the element type at this position, so React mounts "Agree" as a new
      // pressable instead of reusing the one of "Go".
      return isStarted ? <View>{open('Agree')}</View> : <Pressable testID="Go" onPress={start} />;
    };
    await render(<Step />);
    await press('Go');
    await press('Agree');
    expect(onPress).not.toHaveBeenCalled();
    jest.advanceTimersByTime(400);
    await press('Agree');
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
