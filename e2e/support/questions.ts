import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { DatabaseSync } from 'node:sqlite';

const file = path.resolve(import.meta.dirname, '../../.local/questions.db');

const TABLE = `persisted_queries (
  hash TEXT PRIMARY KEY,
  text TEXT NOT NULL
) STRICT`;

/**
 * Copies the queries that a service knows from its data file to another one. Waits for locks,
 * because several test files do this at the same time.
 */
function copy(from: string, to: string): void {
  const db = new DatabaseSync(to, { timeout: 10_000 });
  try {
    db.prepare('ATTACH ? AS source').run(from);
    db.exec(`CREATE TABLE IF NOT EXISTS source.${TABLE};
      CREATE TABLE IF NOT EXISTS main.${TABLE};
      INSERT OR IGNORE INTO main.persisted_queries SELECT * FROM source.persisted_queries`);
  } finally {
    db.close();
  }
}

/**
 * A phone sends only the hash of a query, and repeats it in full if the service does not know it.
 * So each service that a test starts gets the queries that earlier services have received. This
 * saves half of the requests.
 */
export const questions = {
  teach(databasePath: string): void {
    mkdirSync(path.dirname(file), { recursive: true });
    copy(file, databasePath);
  },
  keep: (databasePath: string): void => copy(databasePath, file),
};
