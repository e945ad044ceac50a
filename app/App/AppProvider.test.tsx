/*
 * Checks that presses which arrive together, through the same native props, are handled one after
 * the other.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from '~/component-library';
import { AppProvider } from './AppProvider';

test('if Android reports two presses before React renders, the app handles both', async () => {
  const Counter = () => {
    // `Add` computes from the count of its own render, so two presses give 2 only if React renders
    // between them. Otherwise both would set 1.
    const [count, setCount] = useState(0);
    return (
      <>
        <Button label="Add" onPress={() => setCount(count + 1)} />
        <Text.LabelRegular>{`Count: ${count}`}</Text.LabelRegular>
      </>
    );
  };
  await render(
    <AppProvider>
      <Counter />
    </AppProvider>,
  );
  const button = screen.getByLabelText('Add').props;
  await act(() => {
    button.onClick({ nativeEvent: {} });
    button.onClick({ nativeEvent: {} });
  });
  screen.getByText('Count: 2');
});
