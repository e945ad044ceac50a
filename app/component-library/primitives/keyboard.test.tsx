/*
 * Checks how two containers react to the keyboard: one pads its bottom, the other scrolls to its
 * focused field. Keyboard events are emitted by hand and positions come from mocked measurements,
 * so the expected pixels follow from the numbers in each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import {
  DeviceEventEmitter,
  type HostInstance,
  type ScrollViewInstance,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { KeyboardScrollView } from './KeyboardScrollView';

/**
 * `screenY` is the top edge of the keyboard. `act` applies the state updates that the event causes
 * before the test goes on.
 */
const showKeyboard = (screenY: number) =>
  act(() =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY, height: 300 } }),
  );
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

/**
 * Mimics an element that reports a fixed position in the window.
 */
const standingAt = (top: number, height: number) => ({
  measureInWindow: (report: (x: number, y: number, width: number, height: number) => void) =>
    report(0, top, 400, height),
});

// The scrolling test ends with the keyboard open, which would otherwise carry over into the next
// test.
afterEach(hideKeyboard);

// The expected room is the bottom of the page minus the top of the keyboard: 80 + 720 - 500 = 300,
// and 0 + 740 - 500 = 240. A page that ends at 400 is not covered.
test.each([
  ['with a header makes room for it', 80, 720, true, 300],
  ['above a tab bar makes room for it', 0, 740, true, 240],
  ['that the keyboard does not cover stays as it is', 0, 400, true, undefined],
  ['stays as it is if `enabled` is false', 80, 720, false, undefined],
])('when the keyboard opens, a page %s', async (_, top, height, enabled, room) => {
  // The mock is on the prototype, so the outer and the inner view report the same position. Only
  // the outer one may make room, or the space would be added twice.
  jest
    .spyOn(View.prototype as HostInstance, 'measureInWindow')
    .mockImplementation(standingAt(top, height).measureInWindow);
  await render(
    <KeyboardAvoidingView testID="frame" enabled={enabled}>
      <KeyboardAvoidingView testID="inner" enabled={enabled} />
    </KeyboardAvoidingView>,
  );
  const roomIn = (testID: string) =>
    StyleSheet.flatten(screen.getByTestId(testID).props.style).paddingBottom;

  await showKeyboard(500);
  expect([roomIn('frame'), roomIn('inner')]).toEqual([room, undefined]);
  await hideKeyboard();
  expect(roomIn('frame')).toBeUndefined();
});

test('a form scrolls if the keyboard covers its focused field', async () => {
  const ref = createRef<ScrollViewInstance>();
  await render(
    <KeyboardScrollView ref={ref} testID="form">
      <TextInput />
    </KeyboardScrollView>,
  );
  const scrollTo = jest.spyOn(ref.current!, 'scrollTo');
  const focusFieldAt = (top: number) =>
    jest
      .spyOn(TextInput.State, 'currentlyFocusedInput')
      .mockReturnValue(standingAt(top, 40) as HostInstance);

  // The field spans 700 to 740, below the keyboard's top at 500, yet opening the keyboard does not
  // scroll by itself.
  focusFieldAt(700);
  await showKeyboard(500);
  expect(scrollTo).not.toHaveBeenCalled();

  focusFieldAt(100);
  await fireEvent(screen.getByTestId('form'), 'focus');
  expect(scrollTo).not.toHaveBeenCalled();
  // The field ends at 640, which is 140 px below the keyboard's top. The expected 156 leaves 16 px
  // between them.
  focusFieldAt(600);
  await fireEvent(screen.getByTestId('form'), 'focus');
  expect(scrollTo.mock.calls).toEqual([[{ y: 156 }]]);

  // When a long text gets a new line, the content grows. The form scrolls again to keep the field
  // visible.
  await fireEvent(screen.getByTestId('form'), 'contentSizeChange', 400, 900);
  expect(scrollTo).toHaveBeenCalledTimes(2);
});

test('a sheet that opens while the keyboard is visible makes room for it immediately', async () => {
  // The event precedes the first render, so a listener that the form adds when it mounts would
  // miss it.
  await showKeyboard(500);
  await render(<KeyboardScrollView testID="form" />);
  const roomBelow = () =>
    screen.root!.queryAll(({ props }) => props['style']?.height === 320).length;
  expect(roomBelow()).toBe(1);
  await hideKeyboard();
  expect(roomBelow()).toBe(0);
});
