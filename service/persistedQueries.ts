import { createHash } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { GraphQLError } from 'graphql';

const MAX_TEXT_LENGTH = 200_000;

/** Documents that were sent in full once and are named by their hash from then on. */
export class PersistedQueries {
  readonly #db: DatabaseSync;
  readonly #known = new Map<string, string>();

  constructor(db: DatabaseSync) {
    this.#db = db;
  }

  find(hash: string): string | null {
    const known = this.#known.get(hash);
    if (known) return known;
    const row = this.#db.prepare('SELECT text FROM persisted_queries WHERE hash = ?').get(hash);
    const text = (row?.['text'] as string | undefined) ?? null;
    if (text) this.#known.set(hash, text);
    return text;
  }

  /** The document to run, given what the request holds of it. */
  resolve(query: string | undefined, extensions: Record<string, unknown> | undefined): string {
    const persisted = extensions?.['persistedQuery'] as { sha256Hash?: unknown } | undefined;
    const hash = typeof persisted?.sha256Hash === 'string' ? persisted.sha256Hash : null;
    if (!hash) return query ?? '';
    if (!query) {
      const text = this.find(hash);
      if (text) return text;
      throw new GraphQLError('PersistedQueryNotFound', {
        extensions: { code: 'PERSISTED_QUERY_NOT_FOUND', http: { status: 200 } },
      });
    }
    if (createHash('sha256').update(query).digest('hex') !== hash) {
      throw new GraphQLError('The hash does not match the query', {
        extensions: { code: 'PERSISTED_QUERY_HASH_MISMATCH', http: { status: 400 } },
      });
    }
    if (!this.#known.has(hash) && query.length <= MAX_TEXT_LENGTH) {
      this.#db
        .prepare('INSERT OR IGNORE INTO persisted_queries (hash, text) VALUES (?, ?)')
        .run(hash, query);
      this.#known.set(hash, query);
    }
    return query;
  }
}
