import { useMemo, useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { useStableValue } from '~/utilities/react/useStableValue';
import { DismissiblesDocument, type DismissiblesQuery } from './Dismissibles.generated';
import { markDismissible } from './markDismissible';
import type { ServerDismissible } from './markDismissibleAsync';

export const DISMISSIBLES_QUERY = DismissiblesDocument;

type Mark = NonNullable<DismissiblesQuery['viewer']>['dismissibles'][number];

export interface DismissibleEntry extends Partial<Pick<Mark, 'id' | 'platformCompletedOn'>> {
  stepName: string;
  /** Null if the step was never marked. */
  outcome: string | null;
  timestamp: string | null;
  /**
   * Records the outcome of the step in the background, and only logs a failure. To handle failures,
   * use `markDismissibleAsync`.
   */
  mark: (outcome: ServerDismissible['outcome']) => void;
}

export type DismissibleState<Result> =
  { state: 'fetching'; result?: undefined } | { state: 'success' | 'refetching'; result: Result };

type Entries = DismissibleEntry | DismissibleEntry[];

function toEntry(marks: readonly Mark[], stepName: string, latest: boolean): DismissibleEntry {
  const ofStep = marks.filter((mark) => mark.stepName === stepName);
  return {
    stepName,
    outcome: null,
    timestamp: null,
    ...ofStep.at(latest ? -1 : 0),
    mark: (outcome) => markDismissible({ stepName, outcome }),
  };
}

/**
 * Loads the outcome of each step, for example whether the user has completed or dismissed it. For a
 * single step, `result` is one entry instead of a list. If a step has several outcomes, `latest`
 * selects the last instead of the first.
 */
export function useDismissible(
  stepNames: string | readonly [string],
  latest?: boolean,
): DismissibleState<DismissibleEntry>;
export function useDismissible(
  stepNames: readonly [string, string, ...string[]],
  latest?: boolean,
): DismissibleState<DismissibleEntry[]>;
export function useDismissible(
  stepNames: readonly string[],
  latest?: boolean,
): DismissibleState<Entries>;
export function useDismissible(
  stepNames: string | readonly string[],
  latest = false,
): DismissibleState<Entries> {
  const names = useStableValue(typeof stepNames === 'string' ? [stepNames] : stepNames);
  const [{ data, stale }] = useQuery({ query: DISMISSIBLES_QUERY });
  const marks = data?.viewer?.dismissibles;

  const current = useMemo(() => {
    const entries = marks && names.map((name) => toEntry(marks, name, latest));
    return entries?.length === 1 ? entries[0] : entries;
  }, [marks, names, latest]);

  const [held, setHeld] = useState(current);
  if (current && current !== held) setHeld(current);
  const refetched = stale ? (current ?? held) : undefined;

  return useMemo(() => {
    if (refetched) return { state: 'refetching', result: refetched };
    return current ? { state: 'success', result: current } : { state: 'fetching' };
  }, [current, refetched]);
}
