import { useEffect, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';

/** False until the app has drawn what is in sight and has time for the rest. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle;
}
