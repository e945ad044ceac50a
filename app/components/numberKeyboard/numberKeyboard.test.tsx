/*
 * Tests the display and the keyboard together through a small component that stores the value, as
 * a real caller has to.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RenderWatcher } from '~/utilities/react/runAfterRender';
import { useNumberKeyboard } from './useNumberKeyboard';

function Amount() {
  const [value, onChange] = useState('');
  const { display, keyboard } = useNumberKeyboard({ value, onChange });
  return (
    <>
      {display}
      {keyboard}
      <RenderWatcher />
    </>
  );
}

test('a key of the number keyboard types one digit per touch', async () => {
  await render(<Amount />);
  // An empty value is read out as $0.
  screen.getByLabelText('$0');
  for (const key of ['1', '2', '0', '5']) {
    // A finger causes both events. If both typed, the four keys would give 11220055 instead of
    // 1205.
    await fireEvent(screen.getByLabelText(key), 'pressIn');
    await fireEvent.press(screen.getByLabelText(key));
  }
  // From here on there is no pressIn, as with a screen reader, so onPress has to type the key.
  await fireEvent.press(screen.getByLabelText('Decimal point'));
  await fireEvent.press(screen.getByLabelText('7'));
  screen.getByLabelText('$1205.7');
  // The visible dollars have a comma, while the label above keeps the plain value.
  screen.getByText('1,205');
  await fireEvent.press(screen.getByLabelText('Backspace'));
  // Backspace removes the 7 but keeps the point.
  screen.getByLabelText('$1205.');
});

test('the number keyboard loses no digit, even if several are typed before React renders', async () => {
  await render(<Amount />);
  // Calls the touch handlers directly in one synchronous callback, with no await between the keys.
  await act(() => {
    for (const key of ['5', '0', '7']) {
      const { onResponderGrant } = screen.getByLabelText(key).props;
      onResponderGrant({ persist: () => {}, nativeEvent: {} });
    }
  });
  screen.getByLabelText('$507');
});
