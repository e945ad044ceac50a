import { useState } from 'react';
import { useBusy } from '~/utilities/react/useBusy';

/** For a list whose rows start a change: which row's is under way. Other presses are dropped meanwhile. */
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
