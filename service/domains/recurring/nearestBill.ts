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
  /** Any day on which it is due. */
  anchor: string | null;
}

/** "Verizon" is Verizon Wireless. */
const isSameName = (one: string, other: string): boolean =>
  one === other || one.startsWith(`${other} `) || other.startsWith(`${one} `);

const clean = ({ names }: Company): string[] =>
  names.flatMap((name) => name?.trim().toLowerCase() || []);

/** Who typed a name has chosen no service, and some companies are none of those that we know. */
export function isSameCompany(one: Company, other: Company): boolean {
  if (one.service && other.service) return one.service === other.service;
  return clean(one).some((name) => clean(other).some((known) => isSameName(name, known)));
}

const yearlyCost = ({ price, frequency }: Bill): number => price * (frequency ?? 0);

/**
 * Whether what the user has typed is this bill. Under a name that says more it is another one of the
 * company, unless it costs about as much: "Geico auto policy" may be all that GEICO charges.
 */
export function isSameBill(typed: Bill, other: Bill): boolean {
  if (!isSameCompany(typed.company, other.company)) return false;
  const [name = ''] = clean(typed.company);
  const known = clean(other.company);
  if (known.includes(name) || !known.some((less) => name.startsWith(`${less} `))) return true;
  const [cost, usual] = [yearlyCost(typed), yearlyCost(other)];
  return cost === 0 || usual === 0 || (cost >= usual / 2 && cost <= usual * 2);
}

/** From a due day of one to the nearest of the other. */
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

/** The nearest in price, however far it is; of several at one price, the nearest in time. */
export const nearestBill = <Known extends Bill>(known: Known[], bill: Bill): Known | undefined =>
  known.sort(
    (one, other) =>
      Math.abs(one.price - bill.price) - Math.abs(other.price - bill.price) ||
      daysApart(one, bill) - daysApart(other, bill),
  )[0];
