import { stableDigest } from '~/utilities/digest/stableDigest';

/**
 * Selects the option that replaces a value in demo mode, such as another merchant's name. Equal
 * values always get the same option, so that all screens show the same names.
 */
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
