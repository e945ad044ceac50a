import { DateTime } from 'luxon';
import { useSyncExternalStore } from 'react';
import { getStore } from '../../store/getStore';

const MINUTE_MS = 60_000;

const getToday = (): string => DateTime.now().toISODate();

function checkOften(check: () => void): () => void {
  const timer = setInterval(check, MINUTE_MS);
  const unsubscribe = getStore().subscribe(check);
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/**
 * Returns today's date. Checks it once a minute, and after each change of the store, for example
 * when the user returns to the app.
 */
export const useToday = (): string => useSyncExternalStore(checkOften, getToday);
