import { useEffect, useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { useTimeout } from '~/utilities/react/useTimeout';

const PATIENCE_MS = 1000;

/**
 * For figures that stand elsewhere in another variant. They wait for the answer, but a second at
 * most: then the last known one counts, or none, until this one comes.
 */
export function useVariantInTime(
  experiment: string,
  answer: string | undefined,
  { fetching, error }: Pick<QueryState, 'fetching' | 'error'>,
): { slug: string | undefined; fetching: boolean } {
  const last = useLastVariantsStore(({ slugs }) => slugs[experiment]);
  const [isLate, setIsLate] = useState(false);
  // What has failed once is asked for again behind the figures.
  const isAwaited = answer === undefined && fetching && !error && !isLate;
  useTimeout(() => setIsLate(true), isAwaited ? PATIENCE_MS : null);

  useEffect(() => {
    if (answer === undefined || answer === last) return;
    useLastVariantsStore.setState(({ slugs }) => ({ slugs: { ...slugs, [experiment]: answer } }));
  }, [experiment, answer, last]);
  return { slug: answer ?? (isAwaited ? undefined : last), fetching: isAwaited };
}
