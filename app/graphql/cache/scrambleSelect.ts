import { stableDigest } from '~/utilities/digest/stableDigest';

/** Selects an option by a value. Equal values always get the same option. */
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
