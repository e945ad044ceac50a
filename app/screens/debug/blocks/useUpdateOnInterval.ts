import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { equalByValue } from '~/utilities/values/equalByValue';

interface Options<Value> {
  equals?: (old: Value, next: Value) => boolean;
  runInBackground?: boolean;
}

/**
 * Calls `read` every `interval` ms and returns the latest result. Use this for values that do not
 * report their changes. A new `read` or `equals` restarts the timer.
 */
export function useUpdateOnInterval<Value>(
  read: () => Value,
  interval: number,
  { equals = equalByValue, runInBackground = false }: Options<Value> = {},
): Value {
  const [value, setValue] = useState(read);
  const shown = useLatest(value);

  useEffect(() => {
    const update = () => {
      const next = read();
      if (!equals(shown.current, next)) setValue(() => next);
    };
    const isWanted = runInBackground || AppState.currentState === 'active';
    let timer = isWanted ? setInterval(update, interval) : undefined;
    if (runInBackground) return () => clearInterval(timer);

    const listener = AppState.addEventListener('change', (state) => {
      clearInterval(timer);
      if (state !== 'active') return;
      update();
      timer = setInterval(update, interval);
    });
    return () => {
      clearInterval(timer);
      listener.remove();
    };
  }, [read, equals, interval, runInBackground, shown]);

  return value;
}
