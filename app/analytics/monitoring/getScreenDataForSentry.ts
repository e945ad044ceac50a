const FIELDS = ['screenType', 'route', 'screenName', 'screenCategory'] as const;

/**
 * Returns the fields of a log entry that name the screen. Crash reports contain these fields as
 * tags.
 */
export function getScreenDataForSentry(data: unknown): Record<string, string> {
  if (typeof data !== 'object' || data === null) return {};
  const record = data as Record<string, unknown>;
  return Object.fromEntries(
    FIELDS.filter((field) => record[field]).map((field) => [field, String(record[field])]),
  );
}
