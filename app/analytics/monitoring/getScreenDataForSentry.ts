const FIELDS = ['screenType', 'route', 'screenName', 'screenCategory'] as const;

/** Tells where in the app a logged fault happened. */
export function getScreenDataForSentry(data: unknown): Record<string, string> {
  if (typeof data !== 'object' || data === null) return {};
  const record = data as Record<string, unknown>;
  return Object.fromEntries(
    FIELDS.filter((field) => record[field]).map((field) => [field, String(record[field])]),
  );
}
