import { useState } from 'react';
import type { IgnoredFrom } from '~/graphql/schema.generated';

export interface IgnoreSelection {
  ignoredFrom: IgnoredFrom | null;
  onRequestClose: () => void;
}

interface Options {
  /** Applies the choice, and closes the sheet if that succeeds. */
  onSelect: (selection: IgnoreSelection) => Promise<unknown>;
  onRequestClose: () => void;
}

/**
 * Returns a function that saves an "Ignore" option. `loading` is the option that is being saved, or
 * false if there is none. Null stands for "Don't Ignore".
 */
export function useHandleIgnore({ onSelect, onRequestClose }: Options) {
  const [loading, setLoading] = useState<IgnoredFrom | null | false>(false);

  const handleIgnore = async (ignoredFrom: IgnoredFrom | null): Promise<void> => {
    // Ignores a second choice while the first is being saved, because the requests could arrive in
    // the wrong order.
    if (loading !== false) return;
    setLoading(ignoredFrom);
    try {
      await onSelect({ ignoredFrom, onRequestClose });
    } finally {
      setLoading(false);
    }
  };
  return { handleIgnore, loading };
}
