/*
 * Delays each search, then stores its predictions only if nothing newer has happened, which a
 * shared counter decides.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { logger } from '~/utilities/logger/logger';
import { findPlaces, type PlacePrediction } from './places';

const DEBOUNCE_MS = 500;
const MIN_LENGTH = 2;

/** Searches for places once the user pauses typing. Ignores responses to earlier searches. */
export function usePlaceSearch(queryType: string) {
  const [predictions, setPredictions] = useState<PlacePrediction[]>([]);
  const [loading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(0);

  const clear = useCallback(() => {
    clearTimeout(timer.current);
    // Outdates a request under way, because stopping the timer can't recall it and its late answer
    // would refill the list.
    newest.current += 1;
    setPredictions([]);
    setLoading(false);
  }, []);

  const search = useCallback(
    (term: string) => {
      if (term.length < MIN_LENGTH) {
        clear();
        return;
      }
      clearTimeout(timer.current);
      // Taken when `search` is called, not when the timer fires, so further typing outdates a
      // running request at once.
      const own = (newest.current += 1);
      const run = async () => {
        setLoading(true);
        try {
          const found = await findPlaces(term, queryType);
          if (own === newest.current) setPredictions(found);
        } catch (error) {
          logger.error('Error getting autocomplete results from Google Places', { error });
        } finally {
          // An outdated search must not switch off `loading` while a newer one is pending.
          if (own === newest.current) setLoading(false);
        }
      };
      timer.current = setTimeout(() => void run(), DEBOUNCE_MS);
    },
    [clear, queryType],
  );

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      // Searches get numbers from 1, so -1 matches none, and late answers set no state after
      // unmounting.
      newest.current = -1;
    },
    [],
  );
  return { predictions, loading, search, clear };
}
