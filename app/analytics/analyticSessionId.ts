let cached: number | null = null;

/** The analytics session id is the time at which the session began, in ms since the epoch. */
export const setAnalyticSessionIdInCache = (id: number): void => {
  cached = id;
};

/** For those who can't wait for the store: log sinks and request headers. */
export const getAnalyticSessionIdForSegment = (): number | null => cached;
