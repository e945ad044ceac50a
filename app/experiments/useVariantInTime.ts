import { useEffect, useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { useTimeout } from '~/utilities/react/useTimeout';

const PATIENCE_MS = 1000;

/**
 * For a page that looks otherwise in another variant. It waits for the answer, but a second at most
 * and only once: then the last known one counts, or none, until this one comes.
 */
export function useVariantInTime(
  experiment: string,
  answer: string | undefined,
  { data, fetching, error }: Pick<QueryState, 'data' | 'fetching' | 'error'>,
): { slug: string | undefined; fetching: boolean } {
  const last = useLastVariantsStore(({ slugs }) => slugs[experiment]);
  const [isLate, setIsLate] = useState(false);
  // What has failed once is asked for again behind the page.
  const isAwaited = !data && fetching && !error && !isLate;
  useTimeout(() => setIsLate(true), isAwaited ? PATIENCE_MS : null);

  useEffect(() => {
    if (answer === undefined || answer === last) return;
    useLastVariantsStore.setState(({ slugs }) => ({ slugs: { ...slugs, [experiment]: answer } }));
  }, [experiment, answer, last]);
  return { slug: answer ?? (isAwaited ? undefined : last), fetching: isAwaited };
}
