import { useEffect, useState } from 'react';

/**
 * Returns true only on the first render. Screens then show missing data as loading, because the
 * effects that request it run after this render.
 */
export function useIsFirstDisplay(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  // oxlint-disable-next-line react/set-state-in-effect -- the second render is intended
  useEffect(() => setIsFirst(false), []);
  return isFirst;
}
