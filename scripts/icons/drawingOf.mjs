import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { compact, placed } from './pathData.mjs';

const require = createRequire(import.meta.url);

/**
 * The invisible square with which each file of the icon package begins. It only sets the icon's
 * bounds, so drawings leave it out.
 */
const bounds = 'M0 0h24v24H0z';

export function outlineOf(name) {
  const svg = readFileSync(require.resolve(`@tabler/icons/outline/${name}.svg`), 'utf8');
  const paths = [...svg.matchAll(/\sd="([^"]+)"/g)].map((match) => match[1]);
  return paths.filter((data) => data !== bounds).join('');
}

function part(source) {
  if (Array.isArray(source)) {
    const [name, x, y, scale] = source;
    return placed(outlineOf(name), x, y, scale);
  }
  return /^M[\d.]/.test(source) ? source : outlineOf(source);
}

/**
 * Returns a single path for the whole icon, because all its lines have the same color and width.
 */
export const drawingOf = (source) =>
  compact(Array.isArray(source) ? source.map(part).join('') : outlineOf(source));
