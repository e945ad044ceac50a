let cached: number | null = null;

/** Stores the id of the analytics session, which is its start in milliseconds since the epoch. */
export const setAnalyticSessionIdInCache = (id: number): void => {
  cached = id;
};

/**
 * Returns the id of the analytics session, or null if it is not known yet. Does not read the Redux
 * store, because log entries may need the id before the store exists.
 */
export const getAnalyticSessionIdForSegment = (): number | null => cached;
