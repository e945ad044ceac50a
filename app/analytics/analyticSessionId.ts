let cached: number | null = null;

/** Stores the id of the analytics session, which is its start in milliseconds since the epoch. */
export const setAnalyticSessionIdInCache = (id: number): void => {
  cached = id;
};

/** For log sinks and request headers, which can't wait for the store. */
export const getAnalyticSessionIdForSegment = (): number | null => cached;
