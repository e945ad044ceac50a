import { createHash } from 'node:crypto';
import type { PropertyAddress } from '../../schema.generated.ts';
import { toNumber } from '../../support/days.ts';
import type { AssetRow, ValueRow } from './rows.ts';

const UNKNOWN_ZIP = '00000';
const BASE_DAY = toNumber('2024-01-01');
const YEARLY_GROWTH = 1.035;

type Place = Pick<PropertyAddress, 'address_line_1' | 'postal_code'>;

/**
 * Returns a home's made-up value in whole dollars. The same address and day always give the same
 * value.
 */
export function estimateOf(place: Place, day: string): number | null {
  const [street, zip] = [
    place.address_line_1.trim().toLowerCase(),
    place.postal_code.trim().slice(0, 5),
  ];
  if (!street || !/^\d{5}$/.test(zip) || zip === UNKNOWN_ZIP) return null;
  const seed = createHash('sha256').update(`${street}|${zip}`).digest().readUInt32BE();
  const years = (toNumber(day) - BASE_DAY) / 365.25;
  return Math.round((320_000 + (seed % 260_000)) * YEARLY_GROWTH ** years);
}

/**
 * Returns whether a home’s value is the estimate, or one that the user entered. A value that equals
 * the estimate counts as the estimate.
 */
export function sourceOf(
  place: Place | null | undefined,
  { date, cents }: Pick<ValueRow, 'date' | 'cents'>,
): 'estimate' | 'manual' {
  const dollars = place && estimateOf(place, date);
  return dollars && cents === dollars * 100 ? 'estimate' : 'manual';
}

/**
 * Returns a home's value on a later day. It changes by the same percentage as the estimate, even if
 * the user entered a different value.
 */
export function worthOn(
  place: Place,
  { date, cents }: Pick<ValueRow, 'date' | 'cents'>,
  day: string,
): number | null {
  const [then, now] = [estimateOf(place, date), estimateOf(place, day)];
  return then && now && Math.round(cents * (now / then));
}

export const addressOf = ({ address }: AssetRow) =>
  address ? (JSON.parse(address) as PropertyAddress) : null;
