/** Constructors with shorter names were renamed by the minifier, so their names mean nothing. */
const SHORTEST_NAME = 3;

export function getTypeName(value: object, fallback: string): string {
  try {
    const { constructor } = value as { constructor?: unknown };
    const name: unknown = typeof constructor === 'function' && constructor.name;
    if (typeof name === 'string' && name.length >= SHORTEST_NAME) return name;
    return Object.prototype.toString.call(value).slice('[object '.length, -1);
  } catch {
    return fallback;
  }
}
