/*
 * Reads an experiment slug and reports whether it is the `_on` variant; `isEnabled` is also false
 * while loading, so check `fetching` first.
 */
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { DebtPaydownAnimatedExplainScreensDocument } from './SetUp.generated';

export function useDebtPaydownAnimatedExplainScreens() {
  const [{ data, fetching }] = useQuery({ query: DebtPaydownAnimatedExplainScreensDocument });
  const isEnabled = data?.viewer?.experiment.slug === 'debt-paydown-animated-explain-screens_on';
  return useMemo(() => ({ fetching, isEnabled }), [fetching, isEnabled]);
}
