import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { discover } from './discover.ts';

/** They belong to the data file: left behind, they would be played into a new one. */
export const SIDE_FILES = ['-wal', '-shm'];

const NOT_A_DATABASE = 26;

/** Whatever is imported for its types alone puts nothing into the data. */
const IMPORTED = /^(?:import|export) (?!type\b)[^;]*?from '(\.[^']+\.ts)';/gm;

function addSources(path: string, sources: Map<string, string>): void {
  if (sources.has(path)) return;
  const text = readFileSync(path, 'utf8');
  sources.set(path, text);
  for (const [, name] of text.matchAll(IMPORTED)) addSources(join(dirname(path), name!), sources);
}

let version: number | undefined;

/**
 * Follows from every domain's tables and samples and all that these import, so that nobody has to
 * count it up. A changed rule would otherwise meet data that was made by the old one.
 */
export function dataVersion(): number {
  if (version !== undefined) return version;
  const sources = new Map<string, string>();
  for (const { path } of [...discover('tables'), ...discover('samples')]) addSources(path, sources);
  const text = [...sources.values()].join(' ').replace(/\s+/g, ' ');
  return (version = createHash('sha256').update(text).digest().readInt32BE());
}

/** An empty file has no version yet. */
export const isOutdated = (db: DatabaseSync): boolean =>
  db.prepare('SELECT 1 FROM sqlite_schema').get() !== undefined &&
  db.prepare('PRAGMA user_version').get()!['user_version'] !== dataVersion();

function fits(path: string): boolean {
  const db = new DatabaseSync(path, { timeout: 5000 });
  try {
    return !isOutdated(db);
  } catch (error) {
    if ((error as { errcode?: number }).errcode === NOT_A_DATABASE) return false;
    throw error;
  } finally {
    db.close();
  }
}

/** `data.sqlite` as `data-<word>.sqlite` */
export function beside(path: string, word: string): string {
  const extension = extname(path);
  return `${path.slice(0, path.length - extension.length)}-${word}${extension}`;
}

/** Gives a data file of another version a dated name, and answers that name. */
export function setAsideIfOutdated(path: string): string | null {
  if (!existsSync(path) || fits(path)) return null;
  const day = DateTime.local().toISODate();
  let kept = beside(path, day);
  for (let count = 2; existsSync(kept); count += 1) kept = beside(path, `${day}-${count}`);
  for (const suffix of [...SIDE_FILES, '']) {
    if (existsSync(path + suffix)) renameSync(path + suffix, kept + suffix);
  }
  return kept;
}
