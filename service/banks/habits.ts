import { weekdayOf } from '../support/days.ts';
import type { Random } from './random.ts';

/** A kind of purchase that a family makes often, but not on fixed days. */
export interface Habit {
  merchants: string[];
  perWeek: number;
  /** The lowest and the highest price, in cents. Low prices are more common than high ones. */
  min: number;
  max: number;
  /** Factors for how often the purchase is made, from Sunday to Saturday. */
  weekdays?: number[];
  /**
   * Factors for how often the purchase is made in certain months. `{ 12: 3 }` means three times as
   * often in December.
   */
  months?: Record<number, number>;
  /** The account that pays. Defaults to `everyday`. */
  payWith?: 'groceriesCard' | 'travelCard' | 'debit';
}

const WORKDAYS = [0.2, 1.3, 1.3, 1.3, 1.3, 1.3, 0.3];
const EVENINGS = [1, 0.4, 0.5, 0.7, 0.9, 1.8, 1.7];
const WEEKENDS = [2, 0.5, 0.5, 0.5, 0.6, 0.9, 2];

export const HABITS: Habit[] = [
  {
    merchants: ['trader-joes', 'costco', 'kroger', 'whole-foods', 'aldi', 'kroger'],
    perWeek: 2.6,
    min: 1850,
    max: 21_400,
    weekdays: [1.7, 0.7, 0.7, 0.9, 0.7, 0.9, 1.4],
    months: { 11: 1.2, 12: 1.2 },
    payWith: 'groceriesCard',
  },
  {
    merchants: ['starbucks', 'blue-heron', 'blue-heron', 'dunkin'],
    perWeek: 5.2,
    min: 385,
    max: 1640,
    weekdays: [0.7, 1.1, 1.1, 1.1, 1.1, 1.1, 0.8],
  },
  {
    merchants: ['chipotle', 'panera', 'sweetgreen', 'el-camino'],
    perWeek: 3.6,
    min: 925,
    max: 2860,
    weekdays: WORKDAYS,
  },
  {
    merchants: ['osteria-lucca', 'saigon-garden', 'the-old-mill', 'doordash', 'doordash'],
    perWeek: 2.6,
    min: 2750,
    max: 11_900,
    weekdays: EVENINGS,
  },
  {
    merchants: ['shell', 'chevron', 'kwik-trip', 'kwik-trip'],
    perWeek: 1.9,
    min: 2890,
    max: 6240,
    payWith: 'groceriesCard',
  },
  { merchants: ['city-parking', 'uber'], perWeek: 1.8, min: 350, max: 2480, weekdays: WORKDAYS },
  { merchants: ['jiffy-lube'], perWeek: 0.07, min: 8999, max: 16_400 },
  {
    merchants: ['amazon', 'amazon', 'amazon', 'target'],
    perWeek: 4.1,
    min: 899,
    max: 12_400,
    months: { 1: 0.8, 8: 1.2, 11: 1.5, 12: 1.9 },
  },
  {
    merchants: ['old-navy', 'rei'],
    perWeek: 0.6,
    min: 2400,
    max: 17_900,
    weekdays: WEEKENDS,
    months: { 8: 2, 12: 1.6 },
  },
  { merchants: ['best-buy'], perWeek: 0.15, min: 2999, max: 39_900, months: { 11: 2.5 } },
  {
    merchants: ['home-depot', 'home-depot', 'ikea', 'greenleaf-nursery'],
    perWeek: 0.7,
    min: 1480,
    max: 23_500,
    weekdays: WEEKENDS,
    months: { 4: 1.6, 5: 2, 6: 1.5, 1: 0.5, 2: 0.5 },
  },
  { merchants: ['cvs'], perWeek: 0.9, min: 640, max: 4380 },
  {
    merchants: ['lakeside-pediatrics', 'bright-dental'],
    perWeek: 0.28,
    min: 3000,
    max: 18_500,
    weekdays: WORKDAYS,
    payWith: 'debit',
  },
  {
    merchants: ['soccer-club', 'little-explorers'],
    perWeek: 0.35,
    min: 3500,
    max: 14_500,
    months: { 6: 2.2, 7: 2, 9: 1.6 },
    payWith: 'debit',
  },
  { merchants: ['chewy', 'chewy', 'dane-vet'], perWeek: 0.5, min: 2450, max: 13_200 },
  {
    merchants: ['marcus-cinema', 'ticketmaster', 'bowl-a-vard'],
    perWeek: 0.7,
    min: 1900,
    max: 12_800,
    weekdays: EVENINGS,
  },
  { merchants: ['great-clips', 'sephora'], perWeek: 0.5, min: 2200, max: 9600 },
  {
    merchants: ['paper-crane', 'second-harvest'],
    perWeek: 0.35,
    min: 1500,
    max: 9500,
    months: { 12: 3 },
  },
  { merchants: ['udemy', 'fedex'], perWeek: 0.16, min: 1299, max: 8900 },
];

/**
 * A family trip. The flight is paid on the day `booked`, and the accommodation on the last day of
 * the trip.
 */
export interface Trip {
  from: string;
  to: string;
  nightly: number;
  stay: string;
  booked: string;
  fare: number;
}

/** The dates have no year, because the family travels at the same times each year. */
export const TRIPS: Trip[] = [
  { from: '02-14', to: '02-16', nightly: 16_900, stay: 'airbnb', booked: '01-18', fare: 0 },
  { from: '03-22', to: '03-27', nightly: 21_400, stay: 'marriott', booked: '01-24', fare: 126_480 },
  { from: '07-09', to: '07-17', nightly: 23_800, stay: 'airbnb', booked: '04-29', fare: 164_320 },
  { from: '10-10', to: '10-12', nightly: 18_200, stay: 'marriott', booked: '09-12', fare: 0 },
  { from: '12-26', to: '12-29', nightly: 17_500, stay: 'marriott', booked: '11-20', fare: 98_760 },
];

export const AWAY: Habit[] = [
  {
    merchants: ['the-old-mill', 'osteria-lucca', 'museum', 'uber', 'museum'],
    perWeek: 12,
    min: 1900,
    max: 13_900,
    payWith: 'travelCard',
  },
];

/**
 * Returns how many of a habit's purchases to add on a day. The number is random. Its average
 * depends on `perWeek`, the weekday and the month.
 */
export function timesOn(number: number, month: number, habit: Habit, random: Random): number {
  const factor = (habit.weekdays?.[weekdayOf(number)] ?? 1) * (habit.months?.[month] ?? 1);
  const expected = (habit.perWeek / 7) * factor;
  const whole = Math.floor(expected);
  return whole + (random.next() < expected - whole ? 1 : 0);
}

export function amountOf({ min, max }: Habit, random: Random): number {
  const amount = Math.round(min + (max - min) * random.next() ** 2.2);
  // Many prices end in 99 or 49 cents.
  const ending = random.next();
  if (ending < 0.25) return Math.max(min, Math.floor(amount / 100) * 100 + 99);
  return ending < 0.33 ? Math.max(min, Math.floor(amount / 100) * 100 + 49) : amount;
}
