/*
 * Checks that a relative range follows the calendar while a custom range stays as it was chosen.
 * The clock is mocked one minute before February 2026, and the app then goes to the background and
 * returns after midnight.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setAppState } from '~/state/slices/appState/setAppState';
import { getStore } from '~/state/store/getStore';
import { setTransactionsListFilterSort } from './setTransactionsListFilterSort';
import { useTransactionsListFilterSort } from './useTransactionsListFilterSort';

const withStore = ({ children }: { children: ReactNode }) => (
  <Provider store={getStore()}>{children}</Provider>
);

test.each([
  ['this-month', '2026-02-01'],
  ['custom', '2026-01-01'],
] as const)(
  'after a new month begins while the app is open, the filter “%s” starts on %s',
  async (datesFilter, from) => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23, 59).getTime());
    const dates = { from: '2026-01-01', to: '2026-01-31' };
    // The store outlives a single case, so each case sets both fields anew.
    setTransactionsListFilterSort('transactionDetails', 'applied', { datesFilter, dates });
    const { result } = await renderHook(
      () => useTransactionsListFilterSort('transactionDetails', 'applied'),
      { wrapper: withStore },
    );
    const selected = result.current;
    expect(selected.dates).toEqual(dates);
    await act(() => setAppState('background'));
    // `toBe` checks identity: going to the background must not produce a new filters object.
    expect(result.current).toBe(selected);

    // The clock must move before the app becomes active, because that change of state triggers the
    // recalculation.
    clock.mockReturnValue(new Date(2026, 1, 1).getTime());
    await act(() => setAppState('active'));
    expect(result.current.dates.from).toBe(from);
    clock.mockRestore();
  },
);
