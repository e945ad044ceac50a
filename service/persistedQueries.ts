import { createHash } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { GraphQLError } from 'graphql';

/**
 * The largest number of stored queries, and the largest size of each. Both are far above what the
 * app needs. Without limits, anyone could fill the data file.
 */
const KEPT = { texts: 2000, bytes: 50_000 };

/**
 * Stores queries, so that clients can send a short hash in place of the text. Only the latest are
 * kept. For any other hash, the client gets an error and sends the text again.
 */
export class PersistedQueries {
  readonly #db: DatabaseSync;

  constructor(db: DatabaseSync) {
    this.#db = db;
  }

  find(hash: string): string | null {
    const row = this.#db.prepare('SELECT text FROM persisted_queries WHERE hash = ?').get(hash);
    return (row?.['text'] as string | undefined) ?? null;
  }

  #keep(hash: string, text: string): void {
    if (Buffer.byteLength(text) > KEPT.bytes || this.find(hash)) return;
    this.#db
      .prepare('INSERT OR IGNORE INTO persisted_queries (hash, text) VALUES (?, ?)')
      .run(hash, text);
    this.#db
      .prepare(
        `DELETE FROM persisted_queries
         WHERE rowid <= (SELECT max(rowid) FROM persisted_queries) - ?`,
      )
      .run(KEPT.texts);
  }

  /** Returns the query to run, from its text or its hash. */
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
    this.#keep(hash, query);
    return query;
  }
}
