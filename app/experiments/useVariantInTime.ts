import { useEffect, useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { useTimeout } from '~/utilities/react/useTimeout';

const PATIENCE_MS = 1000;

/**
 * Returns an experiment's variant for a page whose layout depends on it. The page waits at most one
 * second for the service. After that, it uses the last known variant, if any, until the response
 * arrives.
 */
export function useVariantInTime(
  experiment: string,
  answer: string | undefined,
  { data, fetching, error }: Pick<QueryState, 'data' | 'fetching' | 'error'>,
): { slug: string | undefined; fetching: boolean } {
  const last = useLastVariantsStore(({ slugs }) => slugs[experiment]);
  const [isLate, setIsLate] = useState(false);
  // After an error, the page stops waiting for the variant, even if the query runs again in the
  // background.
  const isAwaited = !data && fetching && !error && !isLate;
  useTimeout(() => setIsLate(true), isAwaited ? PATIENCE_MS : null);

  useEffect(() => {
    if (answer === undefined || answer === last) return;
    useLastVariantsStore.setState(({ slugs }) => ({ slugs: { ...slugs, [experiment]: answer } }));
  }, [experiment, answer, last]);
  return { slug: answer ?? (isAwaited ? undefined : last), fetching: isAwaited };
}
