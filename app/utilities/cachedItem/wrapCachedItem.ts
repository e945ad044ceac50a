export interface CachedItem<Full, Partial> {
  /** The whole answer. */
  full: Full | null;
  /** What other screens had already brought into the cache. */
  partial: Partial | null;
  either: Full | Partial | null;
  state: 'full' | 'partial' | 'empty';
}

/** Lets a screen show what is known while it waits for the rest. */
export const wrapCachedItem = <Full, Partial>({
  full = null,
  partial = null,
}: {
  full?: Full | null;
  partial?: Partial | null;
}): CachedItem<Full, Partial> => ({
  full,
  partial,
  either: full ?? partial,
  state: full ? 'full' : partial ? 'partial' : 'empty',
});
