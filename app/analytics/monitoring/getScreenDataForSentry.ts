const FIELDS = ['screenType', 'route', 'screenName', 'screenCategory'] as const;

/** Returns the fields of logged data that name the screen. */
export function getScreenDataForSentry(data: unknown): Record<string, string> {
  if (typeof data !== 'object' || data === null) return {};
  const record = data as Record<string, unknown>;
  return Object.fromEntries(
    FIELDS.filter((field) => record[field]).map((field) => [field, String(record[field])]),
  );
}
