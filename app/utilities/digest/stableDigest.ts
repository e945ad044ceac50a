import { md5 } from 'js-md5';

const isElement = (value: object): value is { type: unknown; key: unknown; props: unknown } =>
  '$$typeof' in value;

function text(value: unknown, above: readonly object[]): string {
  if (typeof value === 'function') return `function ${value.name}`;
  if (typeof value !== 'object' || value === null) return `${typeof value} ${String(value)}`;
  if (above.includes(value)) return 'circular';
  const inside = [...above, value];
  if (value instanceof Date) return `date ${value.getTime()}`;
  if (Array.isArray(value)) return `[${value.map((item) => text(item, inside)).join()}]`;
  // Uses only these fields of a React element, because its other fields change with each render.
  const record = isElement(value)
    ? { type: value.type, key: value.key, props: value.props }
    : (value as Record<string, unknown>);
  const fields = Object.entries(record)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, field]) => `${JSON.stringify(key)}:${text(field, inside)}`);
  return `{${fields.join()}}`;
}

/** Returns the same digest for equal values. Functions are equal if their names are. */
export const stableDigest = (value: unknown): string => md5(text(value, []));
