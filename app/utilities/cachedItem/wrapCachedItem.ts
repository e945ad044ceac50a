export interface CachedItem<Full, Partial> {
  full: Full | null;
  /** The data that other screens have already loaded into the cache. */
  partial: Partial | null;
  either: Full | Partial | null;
  state: 'full' | 'partial' | 'empty';
}

/** Lets a screen show the data that is already cached while the complete response loads. */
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
