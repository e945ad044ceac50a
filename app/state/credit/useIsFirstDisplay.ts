import { useEffect, useState } from 'react';

/** True until the effects that start a load have had their turn. */
export function useIsFirstDisplay(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  useEffect(() => setIsFirst(false), []);
  return isFirst;
}
