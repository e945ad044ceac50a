/*
 * Checks that a test stuck inside `act` can't keep React from rendering in the next test. The
 * second test relies on running after the first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Pressed: ${count}`}</Text>;
}

const press = () => fireEvent.press(screen.getByText(/Pressed/));

test.failing(
  'a test that exceeds its time limit fails',
  async () => {
    jest.useFakeTimers();
    await render(<Counter />);
    // Never settles, so the limit of 100 ms ends the test here, with `act` still open and the fake
    // clock on.
    await act(() => new Promise(() => undefined));
    await press();
  },
  100,
);

test('a test that exceeds its time limit does not affect the next test', async () => {
  await render(<Counter />);
  // Needs the real clock. If the fake one were still on, this wait would never end.
  await new Promise((resolve) => setTimeout(resolve, 10));
  await press();
  screen.getByText('Pressed: 1');
});
