import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getTimePeriodByName } from '~/utilities/timePeriods/getTimePeriodByName';

import { getStore } from '../../store/getStore';
import { setAppState } from '../appState/setAppState';
import { useTimePeriod } from './useTimePeriod';

jest.mock('~/platform/keyValueStorage/keyValueStorage', () =>
  jest.requireActual('~/platform/keyValueStorage/keyValueStorage.fake'),
);

const withStore = ({ children }: { children: ReactNode }) => (
  <Provider store={getStore()}>{children}</Provider>
);

test('an app that stays open over the end of a month shows the new one on its return', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 0, 31, 23, 59).getTime());
  const { result } = await renderHook(useTimePeriod, { wrapper: withStore });
  await act(() => result.current.setTimePeriod(getTimePeriodByName('lastMonth')!));
  const selected = result.current;
  expect(selected.timePeriod.interval.start.toISODate()).toBe('2025-12-01');

  await act(() => setAppState('background'));
  expect(result.current).toBe(selected);

  clock.mockReturnValue(new Date(2026, 1, 1).getTime());
  await act(() => setAppState('active'));
  const { interval } = result.current.timePeriod;
  expect(interval.contains(DateTime.local(2026, 1, 31))).toBe(true);
  expect(result.current.timePeriod).toBe(getTimePeriodByName('lastMonth'));
  clock.mockRestore();
});
