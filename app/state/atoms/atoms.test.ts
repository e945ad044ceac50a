/*
 * Checks the reset through the hook that a logout uses, with values set in the default store,
 * where session atoms are kept.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';

import { atomForSession } from './atomForSession';
import { useResetAllAtoms } from './useResetAllAtoms';

test('a logout restores the initial value of each session atom', async () => {
  const step = atomForSession<string | null>(null);
  const accounts = atomForSession<string[]>([]);
  const store = getDefaultStore();
  store.set(step, 'income');
  store.set(accounts, ['a']);
  const { result } = await renderHook(useResetAllAtoms);
  // The second round resets atoms that already hold their initial values, which must not change
  // them.
  for (let time = 0; time < 2; time += 1) {
    await act(() => result.current());
    expect([store.get(step), store.get(accounts)]).toEqual([null, []]);
  }
});
