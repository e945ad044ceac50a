let cached: number | null = null;

/** Stores the id of the analytics session, which is its start in milliseconds since the epoch. */
export const setAnalyticSessionIdInCache = (id: number): void => {
  cached = id;
};

/**
 * Returns the id of the analytics session, or null if it is not known yet. Log entries and request
 * headers cannot wait for the Redux store.
 */
export const getAnalyticSessionIdForSegment = (): number | null => cached;
