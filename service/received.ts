import { createHash } from 'node:crypto';

const MOST_CHARACTERS = 16_000_000;

/**
 * Keeps the newest entries in memory, so that tests can read back what the service received.
 * Nothing is written to disk.
 */
export class Received<Item> {
  #entries: { item: Item; size: number }[] = [];
  #size = 0;
  readonly #limit: number;

  constructor(limit: number) {
    this.#limit = limit;
  }

  add(item: Item): void {
    const size = JSON.stringify(item).length;
    this.#entries.push({ item, size });
    this.#size += size;
    while (this.#entries.length > this.#limit || this.#size > MOST_CHARACTERS) {
      this.#size -= this.#entries.shift()!.size;
    }
  }

  list(isWanted: (item: Item) => boolean = () => true): Item[] {
    return this.#entries.map(({ item }) => item).filter(isWanted);
  }

  remove(isUnwanted: (item: Item) => boolean = () => true): void {
    this.#entries = this.#entries.filter(({ item }) => !isUnwanted(item));
    this.#size = this.#entries.reduce((sum, { size }) => sum + size, 0);
  }
}

const SECRET_NAME =
  /password|secret|authorization|token|session|signature|^code$|otp|ssn|cvv|cardnumber|accountnumber|routingnumber|^login$|^response$/i;

/**
 * Fields with few possible values, such as a PIN. Even their hash would reveal the value, because
 * anyone could hash all possible values and compare.
 */
const GUESSABLE_NAME = /^(ssn(fourdigits)?|dob|(account)?pin)$/i;

/**
 * Replaces a secret with the start of its hash. The result distinguishes two tokens, but nobody can
 * sign in with it.
 */
export function fingerprint(secret: string): string {
  return `(redacted ${createHash('sha256').update(secret).digest('hex').slice(0, 8)})`;
}

export function redact(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => redact(item, name));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, redact(item, key)]));
  }
  if (value && GUESSABLE_NAME.test(name)) return '(redacted)';
  if ((typeof value === 'string' || typeof value === 'number') && SECRET_NAME.test(name)) {
    return value === '' || value === '0' ? value : fingerprint(String(value));
  }
  return value;
}
