import { useEffect, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';

/** Returns false until the app has rendered the visible content and has time for other work. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle;
}
