import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import { DateTime } from 'luxon';
import { discover } from './discover.ts';

/** They belong to the data file: left behind, they would be played into a new one. */
export const SIDE_FILES = ['-wal', '-shm'];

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
 * count it up. A changed rule would otherwise meet samples that were made by the old one.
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

/** `data.sqlite` as `data-<word>.sqlite` */
export function beside(path: string, word: string): string {
  const extension = extname(path);
  return `${path.slice(0, path.length - extension.length)}-${word}${extension}`;
}

/** A dated name that is still free. */
export function nameToKeep(path: string): string {
  const day = DateTime.local().toISODate();
  let kept = beside(path, day);
  for (let count = 2; existsSync(kept); count += 1) kept = beside(path, `${day}-${count}`);
  return kept;
}
