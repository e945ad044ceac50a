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

test('each touch types one digit, even with a screen reader, and the whole amount is announced', async () => {
  await render(<Amount />);
  screen.getByLabelText('$0');
  for (const key of ['1', '2', '0', '5']) {
    await fireEvent(screen.getByLabelText(key), 'pressIn');
    await fireEvent.press(screen.getByLabelText(key));
  }
  await fireEvent.press(screen.getByLabelText('Decimal point'));
  await fireEvent.press(screen.getByLabelText('7'));
  screen.getByLabelText('$1205.7');
  screen.getByText('1,205');
  await fireEvent.press(screen.getByLabelText('Backspace'));
  screen.getByLabelText('$1205.');
});

test('several keys that are pressed before React renders are all typed', async () => {
  await render(<Amount />);
  await act(() => {
    for (const key of ['5', '0', '7']) {
      const { onResponderGrant } = screen.getByLabelText(key).props;
      onResponderGrant({ persist: () => {}, nativeEvent: {} });
    }
  });
  screen.getByLabelText('$507');
});
