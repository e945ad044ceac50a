import { getChipWidth } from './getChipWidth';

/** How many chips a line holds, if a count has to stand for the others. */
export function countFittingTags(names: readonly string[], width: number, gap: number): number {
  const countWidth = getChipWidth('+1');
  let used = 0;
  for (const [index, name] of names.entries()) {
    used += (index > 0 ? gap : 0) + getChipWidth(name);
    const isLast = index === names.length - 1;
    if (used > width || (!isLast && width - used < countWidth)) return index;
  }
  return names.length;
}
