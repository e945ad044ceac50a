import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { discover } from './discover.ts';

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
