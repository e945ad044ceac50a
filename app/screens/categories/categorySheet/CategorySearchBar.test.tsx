/*
 * Checks with fake timers that the search bar does not clear its own field after the user has
 * emptied it and typed on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CategorySearchBar } from './CategorySearchBar';

const PAUSE_MS = 300;

test('a key that the user types right after emptying the search field is not lost', async () => {
  jest.useFakeTimers();
  const Page = () => {
    const [searchValue, setSearchValue] = useState('');
    return <CategorySearchBar searchValue={searchValue} setSearchValue={setSearchValue} />;
  };
  await render(<Page />);
  const field = screen.getByLabelText('Search');
  await fireEvent.changeText(field, 'r');
  await act(() => jest.advanceTimersByTime(PAUSE_MS));
  await fireEvent.changeText(field, '');
  // Both steps share one `act`, so the effect that follows the emptied search runs when "f" is
  // already in the field. An effect that cleared the field at that point would remove the key.
  await act(() => {
    jest.advanceTimersByTime(PAUSE_MS);
    field.props['onChangeText']('f');
  });
  expect(field).toHaveDisplayValue('f');
  jest.useRealTimers();
});
