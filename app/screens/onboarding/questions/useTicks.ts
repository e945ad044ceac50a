import { useState } from 'react';

/** Stores which options are selected. `answers` contains every option, selected or not. */
export function useTicks<Id extends string>(options: readonly { id: Id }[]) {
  const [ticked, setTicked] = useState<ReadonlySet<string>>(new Set());
  const toggle = (id: string) =>
    setTicked((before) => {
      const after = new Set(before);
      if (!after.delete(id)) after.add(id);
      return after;
    });
  const entries = options.map(({ id }) => [id, ticked.has(id)]);
  return { ticked, toggle, answers: Object.fromEntries(entries) as Record<Id, boolean> };
}
