import { stableDigest } from '~/utilities/digest/stableDigest';

/** Picks an entry by a value: the same value always meets the same entry. */
export function scrambleSelect<Option>(value: unknown, options: readonly Option[]): Option {
  if (!options.length) throw new RangeError('options must be non-empty');
  let index = 0;
  if (value !== undefined) {
    for (const character of stableDigest(value)) index += character.charCodeAt(0);
  }
  const option = options[index % options.length];
  if (option === undefined) throw new Error('Unable to select option');
  return option;
}
