import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useTheme } from '~/component-library';
import { generateInitialSsoData, type SsoFlow } from '~/sso/generateInitialSsoData';
import type { InitialSsoData } from '~/sso/oauth';
import { logger } from '~/utilities/logger/logger';

/**
 * Prepares the web pages on which the user signs in to a Velmor account or creates one. `attempt`
 * is null until the pages are ready. After a failure, call `startOver` to get a new `attempt`,
 * because each works only once.
 */
export function useSsoAttempt(flow: SsoFlow, onUnavailable: () => void) {
  const [attempt, setAttempt] = useState<InitialSsoData | null>(null);
  const [count, setCount] = useState(0);
  const darkMode = useTheme().colorScheme === 'dark';
  const prepare = useEffectEvent(() => generateInitialSsoData({ flow, darkMode }));
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    let isCurrent = true;
    prepare()
      .then((next) => {
        if (isCurrent) setAttempt(next);
      })
      .catch((error: unknown) => {
        logger.error('The sign-on pages could not be prepared', { error });
        if (isCurrent) giveUp();
      });
    return () => {
      isCurrent = false;
    };
  }, [count]);

  const startOver = useCallback(() => {
    setAttempt(null);
    setCount((made) => made + 1);
  }, []);
  return { attempt, startOver };
}
