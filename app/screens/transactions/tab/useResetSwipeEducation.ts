/*
 * Resets the dismissed hints in the app's state, then deletes their stored keys, which share a
 * prefix, so that other stored values stay.
 */
import { useMemo } from 'react';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';

const PREFIX = '@VelmorMoney:Dismissed:';

async function resetSwipeEducation(): Promise<void> {
  resetDismissables();
  const keys = (await keyValueStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));
  // Skips the call if nothing matches.
  if (keys.length) await keyValueStorage.multiRemove(keys);
}

/** Lets developers make all dismissed hints appear again. */
export const useResetSwipeEducation = () => useMemo(() => ({ resetSwipeEducation }), []);
