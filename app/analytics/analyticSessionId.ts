let cached: number | null = null;

/** `id` is the time at which the analytics session started, in milliseconds. */
export const setAnalyticSessionIdInCache = (id: number): void => {
  cached = id;
};

/**
 * Returns the id of the analytics session, or null if it is not known yet. Does not read the Redux
 * store, because log entries may need the id before the store exists.
 */
export const getAnalyticSessionIdForSegment = (): number | null => cached;
