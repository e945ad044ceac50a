/*
 * Lays an update over an address part by part, then rebuilds both one-line texts from the merged
 * parts, so texts in `held` or `update` never carry over.
 */
import type { AddressValue } from './AddressValue';

const PARTS = [
  'placeName',
  'phoneNumber',
  'streetNumber',
  'route',
  'street',
  'aptNo',
  'city',
  'state',
  'zip',
  'country',
  'countryCode',
] as const satisfies readonly (keyof AddressValue)[];

const followedBy = (text: string | undefined, separator: string) =>
  text ? `${text}${separator}` : '';

function toOneLine({ street, city, state, zip = '', country }: AddressValue): string {
  const place = `${followedBy(street, ', ')}${followedBy(city, ', ')}${followedBy(state, ' ')}${zip}`;
  return `${place}${(zip || state) && country ? ', ' : ''}${country ?? ''}`;
}

/**
 * Applies an update to an address. An empty text clears a part, and a missing part keeps its value.
 */
export function mergeAddress(held: AddressValue, update: AddressValue): AddressValue {
  const merged: AddressValue = {};
  for (const part of PARTS) {
    // `??` lets an empty text replace the held one, whereas `||` would bring the old value back.
    const value = update[part] ?? held[part];
    if (value != null) merged[part] = value;
  }
  merged.aptNo ??= '';
  const withoutApt = toOneLine(merged);
  // "1 Main St, Reno, NV 89501" with "4" becomes "1 Main St Apt 4, Reno, NV 89501". The function
  // keeps a `$` literal.
  const full = merged.aptNo ? withoutApt.replace(',', () => ` Apt ${merged.aptNo},`) : withoutApt;
  return { ...merged, withoutApt, full };
}
