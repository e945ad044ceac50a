import { useEffect, useState } from 'react';

/**
 * Returns true only during the first render. Screens use this to show missing data as loading
 * before an effect requests the data.
 */
export function useIsFirstDisplay(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  // oxlint-disable-next-line react/set-state-in-effect -- the second render is intended
  useEffect(() => setIsFirst(false), []);
  return isFirst;
}
