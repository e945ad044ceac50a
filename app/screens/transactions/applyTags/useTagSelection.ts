/*
 * Keeps a map from tag id to checked state and derives the selected tags from it. The map may hold
 * ids that `allTags` lacks; these are left out of `selectedTags` until the tag appears there.
 */
import { useCallback, useMemo, useState } from 'react';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';

interface Options {
  allTags: readonly TransactionTag[];
  preselectedIds: readonly string[];
  hasChanges?: ((tags: readonly TransactionTag[]) => boolean) | undefined;
}

type TagState = Readonly<Record<string, boolean>>;

const turnOn = (ids: readonly string[]): TagState =>
  Object.fromEntries(ids.map((id) => [id, true]));

/**
 * Returns which tags are selected. Discards the user's selection whenever `preselectedIds` change.
 */
export function useTagSelection({ allTags, preselectedIds, hasChanges }: Options) {
  const [tagState, setTagState] = useState(() => turnOn(preselectedIds));
  // Joined to a string, so that a new array with the same ids in the same order is not a change.
  const given = preselectedIds.join(',');
  const [lastGiven, setLastGiven] = useState(given);
  // React renders again right away if state is set during rendering. Updating `lastGiven` as well
  // ends the loop.
  if (given !== lastGiven) {
    setLastGiven(given);
    setTagState(turnOn(preselectedIds));
  }

  const selectedTags = useMemo(() => allTags.filter(({ id }) => tagState[id]), [allTags, tagState]);
  // The updater reads the latest state, so `toggle` needs no dependencies and stays the same
  // function, as `TagRow` requires.
  const toggle = useCallback(
    (id: string, isOn: boolean) => setTagState((state) => ({ ...state, [id]: isOn })),
    [],
  );
  const hasNoChanges = hasChanges ? !hasChanges(selectedTags) : false;
  return { tagState, setTagState, selectedTags, hasNoChanges, toggle };
}
