import { createHash } from 'node:crypto';

/** What tests may read back. The newest are kept; nothing of it reaches the disk. */
export class Received<Item> {
  #items: Item[] = [];
  readonly #limit: number;

  constructor(limit: number) {
    this.#limit = limit;
  }

  add(item: Item): void {
    this.#items.push(item);
    // Cut rarely: shifting the whole list for each item would cost more than the item.
    if (this.#items.length > this.#limit * 1.2) this.#items = this.#items.slice(-this.#limit);
  }

  list(isWanted: (item: Item) => boolean = () => true): Item[] {
    return this.#items.slice(-this.#limit).filter(isWanted);
  }

  remove(isUnwanted: (item: Item) => boolean = () => true): void {
    this.#items = this.#items.filter((item) => !isUnwanted(item));
  }
}

const SECRET_NAME =
  /password|secret|authorization|token|session|signature|^code$|otp|ssn|cvv|cardnumber|accountnumber|routingnumber/i;

/** Short enough to be useless as a key, long enough to tell an old token from a new one. */
export function fingerprint(secret: string): string {
  return `(redacted ${createHash('sha256').update(secret).digest('hex').slice(0, 8)})`;
}

export function redact(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => redact(item, name));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, redact(item, key)]));
  }
  if ((typeof value === 'string' || typeof value === 'number') && SECRET_NAME.test(name)) {
    return value === '' || value === '0' ? value : fingerprint(String(value));
  }
  return value;
}
