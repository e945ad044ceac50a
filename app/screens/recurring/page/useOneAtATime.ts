import { useState } from 'react';
import { useBusy } from '~/utilities/react/useBusy';

/**
 * Runs the action of one row at a time, and ignores other presses until it ends. Returns the id of
 * the busy row, and the function that starts an action.
 */
export function useOneAtATime(): [
  string | null,
  (id: string, action: () => Promise<void>) => void,
] {
  const [isBusy, run] = useBusy();
  const [startedId, setStartedId] = useState<string | null>(null);
  return [
    isBusy ? startedId : null,
    (id, action) =>
      void run(() => {
        setStartedId(id);
        return action();
      }),
  ];
}
