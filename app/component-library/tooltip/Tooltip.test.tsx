import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { OverlayHost } from '../overlay/OverlayHost';
import { Pressable } from '../pressable/Pressable';
import { Tooltip } from './Tooltip';

jest.unmock('../pressable/holdPresses');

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

test('a tip that a double tap brought stays, and goes with the next press beside it', async () => {
  jest.useFakeTimers();
  await render(<Page />);
  const pressBeside = () => fireEvent.press(screen.getByTestId('tooltip_backdrop'));
  await fireEvent.press(screen.getByTestId('help'));
  await act(() => jest.advanceTimersByTime(150));
  await pressBeside();
  expect(screen.getByText('What this means')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(400));
  await pressBeside();
  expect(screen.queryByText('What this means')).toBeNull();
});
