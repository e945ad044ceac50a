import { redact, redactText } from '~/platform/crashReports/redact';

const LONGEST_TEXT = 1000;
const DEEPEST = 3;

const cut = (text: string): string =>
  text.length > LONGEST_TEXT ? `${text.slice(0, LONGEST_TEXT)}…` : text;

/** Returns an error's name and message, and its other fields, such as a code or a status. */
const describeError = (error: Error): object => ({
  ...Object.fromEntries(Object.entries(error)),
  name: error.name,
  message: error.message,
});

function* flatten(value: unknown, path: string, depth: number): Generator<[string, unknown]> {
  if (typeof value === 'function') return;
  if (typeof value !== 'object' || value === null) {
    if (value !== undefined) yield [path, typeof value === 'string' ? cut(value) : value];
  } else if (value instanceof Date) {
    yield [path, value.toISOString()];
  } else if (Array.isArray(value) || depth >= DEEPEST) {
    yield [path, cut(JSON.stringify(value) ?? '')];
  } else {
    for (const [key, item] of Object.entries(value)) {
      yield* flatten(item, path ? `${path}.${key}` : key, depth + 1);
    }
  }
}

/**
 * Converts the data of a log entry into a flat record for crash reports, without secrets. Never
 * throws.
 */
export function getNormalizedDataForSentry(
  data?: unknown,
  error?: unknown,
): Record<string, unknown> {
  try {
    const known = {
      ...(typeof data === 'object' && data),
      ...(error instanceof Error && { error: describeError(error) }),
    };
    return Object.fromEntries(flatten(redact(known), '', 0));
  } catch (failure) {
    return { unreadable: redactText(String(failure)) };
  }
}
