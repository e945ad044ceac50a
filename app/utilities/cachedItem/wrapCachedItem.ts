export interface CachedItem<Full, Partial> {
  full: Full | null;
  /** The part of the data that is already in the cache, such as a transaction's name. */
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
