import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { DatabaseSync } from 'node:sqlite';

const file = path.resolve(import.meta.dirname, '../../.local/questions.db');

const TABLE = `persisted_queries (
  hash TEXT PRIMARY KEY,
  text TEXT NOT NULL
) STRICT`;

/**
 * Copies the stored GraphQL queries from one data file to another. Waits while a file is locked,
 * because several test files copy queries at the same time.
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
 * Stores the queries that the app has sent, and gives them to each new test service. Otherwise, the
 * app would send each query twice: first only its hash, then the full text.
 */
export const questions = {
  teach(databasePath: string): void {
    mkdirSync(path.dirname(file), { recursive: true });
    copy(file, databasePath);
  },
  keep: (databasePath: string): void => copy(databasePath, file),
};
