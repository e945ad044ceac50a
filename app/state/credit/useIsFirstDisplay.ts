import { useEffect, useState } from 'react';

/** True on the first render, before effects can start to load data. */
export function useIsFirstDisplay(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  // oxlint-disable-next-line react/set-state-in-effect -- the second render is intended
  useEffect(() => setIsFirst(false), []);
  return isFirst;
}
