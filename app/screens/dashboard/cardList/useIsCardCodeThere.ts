import { useEffect, useReducer } from 'react';
import { logger } from '~/utilities/logger/logger';

export interface CardCode {
  preload: () => Promise<unknown>;
  isLoaded: () => boolean;
}

/**
 * Loads a card's code once `mayLoad` is true, and returns whether it has loaded. After a failure,
 * tries again when the dashboard receives new data (`answer`).
 */
export function useIsCardCodeThere(code: CardCode, mayLoad: boolean, answer: unknown): boolean {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const isThere = code.isLoaded();
  useEffect(() => {
    if (isThere || !mayLoad) return;
    code
      .preload()
      .then(drawAgain)
      .catch((error: unknown) => logger.warn('A dashboard card could not be loaded', { error }));
  }, [code, isThere, mayLoad, answer]);
  return isThere;
}
