/*
 * Tests when the search field reports its text, with fake timers that step through the default
 * pause of 250 ms. `type` advances 100 ms after each change, and `wait` lets the whole pause
 * elapse. The tests that check reports share one mock callback, which is cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { HeaderSearchInput, type SearchFieldHandle } from './HeaderSearchInput';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const onQueryChange = jest.fn();
beforeEach(() => onQueryChange.mockClear());

const field = () => screen.getByPlaceholderText('Search');
const type = async (...texts: string[]) => {
  for (const text of texts) {
    await fireEvent.changeText(field(), text);
    await act(() => jest.advanceTimersByTime(100));
  }
};
const wait = () => act(() => jest.advanceTimersByTime(250));

test('a search field reports only the last of several quick changes', async () => {
  await render(<HeaderSearchInput placeholder="Search" onQueryChange={onQueryChange} />);
  // The changes take 300 ms together, longer than the pause. Still nothing is reported, because
  // each change restarts the timer after only 100 ms.
  await type('c', 'co', 'cof');
  expect(onQueryChange).not.toHaveBeenCalled();
  await wait();
  await type('');
  await wait();
  expect(onQueryChange.mock.calls).toEqual([['cof'], [null]]);
});

test('clearing the field is reported immediately and cancels the pending search', async () => {
  await render(
    <HeaderSearchInput placeholder="Search" initialValue="co" onQueryChange={onQueryChange} />,
  );
  await type('cof');
  await fireEvent.press(screen.getByLabelText('Clear filter'));
  expect(field().props.value).toBe('');
  expect(screen.queryByLabelText('Clear filter')).toBeNull();
  // The press has already reported null. This wait shows that no late report of 'cof' follows.
  await wait();
  expect(onQueryChange.mock.calls).toEqual([[null]]);
});

test('while results load, a spinner replaces the clear button', async () => {
  // The field has text, so without `isLoading` the clear button would be there.
  await render(<HeaderSearchInput placeholder="Search" initialValue="co" isLoading />);
  expect(screen.queryByLabelText('Clear filter')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});

test('clearing the field through its `ref` cancels the pending search', async () => {
  const ref = createRef<SearchFieldHandle>();
  await render(<HeaderSearchInput ref={ref} placeholder="Search" onQueryChange={onQueryChange} />);
  await type('co');
  // Unlike the clear button, the handle reports nothing, not even null.
  await act(() => ref.current?.clear());
  await wait();
  expect(field().props.value).toBe('');
  expect(onQueryChange).not.toHaveBeenCalled();
});
