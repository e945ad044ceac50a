import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { discover } from './discover.ts';

/** Matches imports, but not those of types, because types do not affect the stored data. */
const IMPORTED = /^(?:import|export) (?!type\b)[^;]*?from '(\.[^']+\.ts)';/gm;

function addSources(path: string, sources: Map<string, string>): void {
  if (sources.has(path)) return;
  const text = readFileSync(path, 'utf8');
  sources.set(path, text);
  for (const [, name] of text.matchAll(IMPORTED)) addSources(join(dirname(path), name!), sources);
}

let version: number | undefined;

/**
 * Returns a hash of the code that creates the tables and samples. When this code changes, the new
 * hash makes the service update its data file.
 */
export function dataVersion(): number {
  if (version !== undefined) return version;
  const sources = new Map<string, string>();
  for (const { path } of [...discover('tables'), ...discover('samples')]) addSources(path, sources);
  const text = [...sources.values()].join(' ').replace(/\s+/g, ' ');
  return (version = createHash('sha256').update(text).digest().readInt32BE());
}
