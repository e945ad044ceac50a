/*
 * Opens a tooltip on a small page and closes it once by a press outside and once by Back. Fake
 * timers control the time between presses, which decides whether a press outside counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { watchBackButton } from '~/testing/watchBackButton';
import { OverlayHost } from '../overlay/OverlayHost';
import { Pressable } from '../pressable/Pressable';
import { Tooltip } from './Tooltip';

// Jest moves this call above the imports, so `Pressable` loads the real module even if the setup
// mocks it.
jest.unmock('../pressable/blockPresses');

/**
 * Tests have no layout, so the anchor reports a fixed place at once: x 10, y 10, 20 wide and 20
 * high.
 */
const anchorRef = {
  current: { measureInWindow: (tell: (...place: number[]) => void) => tell(10, 10, 20, 20) },
} as never;

function Page() {
  const [isShown, setIsShown] = useState(false);
  return (
    <OverlayHost>
      <Pressable testID="help" onPress={() => setIsShown(true)} />
      <Tooltip
        visible={isShown}
        anchorRef={anchorRef}
        content={<Text>What this means</Text>}
        onRequestClose={() => setIsShown(false)}
      />
    </OverlayHost>
  );
}

test('a tooltip closes on a press outside or on Back, but not on the second tap of a double tap', async () => {
  jest.useFakeTimers();
  const pressBack = watchBackButton();
  const leavePage = jest.fn();
  // Registered before the tooltip opens. Back handlers run from the newest to the oldest, so this
  // one is reached only if the tooltip does not handle the press.
  BackHandler.addEventListener('hardwareBackPress', leavePage);
  await render(<Page />);
  const pressBeside = () => fireEvent.press(screen.getByTestId('tooltip_backdrop'));
  const open = async () => {
    await fireEvent.press(screen.getByTestId('help'));
    await act(() => jest.advanceTimersByTime(150));
  };
  await open();
  // Comes only 150 ms after the press that opened the tooltip, like a second tap, and must not
  // close it. After 400 ms more, the same press does.
  await pressBeside();
  expect(screen.getByText('What this means')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(400));
  await pressBeside();
  expect(screen.queryByText('What this means')).toBeNull();

  await act(() => jest.advanceTimersByTime(400));
  await open();
  await pressBack();
  expect(screen.queryByText('What this means')).toBeNull();
  expect(leavePage).not.toHaveBeenCalled();
  // With the tooltip closed, Back must reach the page again.
  await pressBack();
  expect(leavePage).toHaveBeenCalledTimes(1);
});
