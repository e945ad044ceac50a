import { useState } from 'react';
import type { IgnoredFrom } from '~/graphql/schema.generated';

export interface IgnoreSelection {
  ignoredFrom: IgnoredFrom | null;
  onRequestClose: () => void;
}

interface Options {
  /** Applies the choice, and closes the sheet when that has worked. */
  onSelect: (selection: IgnoreSelection) => Promise<unknown>;
  onRequestClose: () => void;
}

/** `loading` is the choice that is being applied, null included, or false. */
export function useHandleIgnore({ onSelect, onRequestClose }: Options) {
  const [loading, setLoading] = useState<IgnoredFrom | null | false>(false);

  const handleIgnore = async (ignoredFrom: IgnoredFrom | null): Promise<void> => {
    // Of two changes on their way, either could be the last to arrive.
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
