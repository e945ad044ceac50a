import { useEffect, useState } from 'react';

/** True until the effects that start a load have had their turn. */
export function useIsFirstDisplay(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  // oxlint-disable-next-line react/set-state-in-effect -- the second drawing is the purpose
  useEffect(() => setIsFirst(false), []);
  return isFirst;
}
