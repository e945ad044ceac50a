import { addDays, toNumber } from '../../support/days.ts';
import { dueDays, periodInDays } from './schedule.ts';

export interface Company {
  service: string | null;
  names: (string | null | undefined)[];
}

export interface Bill {
  company: Company;
  price: number;
  /** Charges per year. */
  frequency: number | null;
  /** Any one of the due days. The others are calculated from it. */
  anchor: string | null;
}

/** Treats "Verizon" and "Verizon Wireless" as the same name. */
const isSameName = (one: string, other: string): boolean =>
  one === other || one.startsWith(`${other} `) || other.startsWith(`${one} `);

const clean = ({ names }: Company): string[] =>
  names.flatMap((name) => name?.trim().toLowerCase() || []);

/** Compares the companies by id (`service`) if both ids are known, otherwise by name. */
export function isSameCompany(one: Company, other: Company): boolean {
  if (one.service && other.service) return one.service === other.service;
  return clean(one).some((name) => clean(other).some((known) => isSameName(name, known)));
}

const yearlyCost = ({ price, frequency }: Bill): number => price * (frequency ?? 0);

/**
 * Whether the user entered the same bill as `other`. A longer name, such as "Geico auto policy" for
 * GEICO, may mean a second bill, so the costs must be similar, too.
 */
export function isSameBill(typed: Bill, other: Bill): boolean {
  if (!isSameCompany(typed.company, other.company)) return false;
  const [name = ''] = clean(typed.company);
  const known = clean(other.company);
  if (known.includes(name) || !known.some((less) => name.startsWith(`${less} `))) return true;
  const [cost, usual] = [yearlyCost(typed), yearlyCost(other)];
  return cost === 0 || usual === 0 || (cost >= usual / 2 && cost <= usual * 2);
}

/** Returns the number of days from a due day of `one` to the nearest due day of `other`. */
export function daysApart(one: Bill, other: Bill): number {
  const { frequency, anchor } = other;
  if (!frequency || !anchor || !one.anchor) return Infinity;
  const reach = periodInDays(frequency);
  const days = dueDays(
    { frequency, anchor },
    addDays(one.anchor, -reach),
    addDays(one.anchor, reach),
  );
  return Math.min(...days.map((day) => Math.abs(toNumber(day) - toNumber(one.anchor!))));
}

/**
 * Finds the bill with the nearest price, even if all prices differ a lot. If two prices are equally
 * near, the nearest due day decides.
 */
export const nearestBill = <Known extends Bill>(known: Known[], bill: Bill): Known | undefined =>
  known.sort(
    (one, other) =>
      Math.abs(one.price - bill.price) - Math.abs(other.price - bill.price) ||
      daysApart(one, bill) - daysApart(other, bill),
  )[0];
