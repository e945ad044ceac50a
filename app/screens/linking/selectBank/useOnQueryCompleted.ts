/*
 * Calls the latest `onCompleted` after mounting and after each change of `data`, unless `data` is
 * null or undefined.
 */
import { useEffect, useEffectEvent } from 'react';

export function useOnQueryCompleted<Data>(
  { data }: { data?: Data | null | undefined },
  onCompleted: (data: Data) => void,
): void {
  const complete = useEffectEvent(onCompleted);
  useEffect(() => {
    if (data !== undefined && data !== null) complete(data);
  }, [data]);
}
