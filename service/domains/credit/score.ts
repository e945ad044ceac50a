/*
 * Computes a credit score for any day from the accounts, late payments and inquiries known by
 * then. It starts at 770, adds points for the average age of the accounts, and subtracts for card
 * usage, lateness and inquiries.
 */
import { type CreditFile, isOpenOn, monthsBetween } from './creditFile.ts';
import { inquiriesOn } from './report.ts';

/**
 * Returned in place of a score, which is otherwise between 300 and 850.
 */
const NOT_ENOUGH_RECORDS = '9002';
const MONTHS_TO_FADE = 84;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Simulates the bureau’s score. The README describes the formula. */
export function scoreOn(file: CreditFile, day: string): string {
  const accounts = file.accounts.filter(({ openedOn }) => openedOn <= day);
  if (!accounts.length) return NOT_ENOUGH_RECORDS;

  // Closed cards and cards without a limit would distort the usage.
  const cards = accounts.filter(
    (card) => card.classification === 'REVOLVING' && card.limit && isOpenOn(card, day),
  );
  const limit = sum(cards.map((card) => card.limit!));
  // Without any limit the usage is 0, which avoids a division by zero.
  const usage = limit ? sum(cards.map((card) => card.balanceOn(day))) / limit : 0;

  const lateness = accounts
    .flatMap(({ late }) => Object.entries(late ?? {}))
    .map(([month, status]) => {
      // Lateness from the current month or later does not count yet. Otherwise the penalty fades
      // evenly: 18 points shrink to 13.5 after 21 months and to 0 after 84.
      const age = monthsBetween(month, day);
      return age < 1 ? 0 : (status === '30Late' ? 18 : 30) * Math.max(0, 1 - age / MONTHS_TO_FADE);
    });
  const years =
    sum(
      accounts.map(({ openedOn, closedOn }) =>
        monthsBetween(openedOn, closedOn && closedOn < day ? closedOn : day),
      ),
    ) /
    accounts.length /
    12;

  // For example, 4 years, 30% usage, 13.5 points of lateness and two inquiries give 770 + 20 - 60
  // - 13.5 - 16 = 700.5, rounded to 701.
  const score =
    770 +
    5 * Math.min(10, years) -
    200 * Math.min(1, Math.max(0, usage)) -
    sum(lateness) -
    8 * inquiriesOn(file, day).length;
  return String(Math.min(850, Math.max(300, Math.round(score))));
}
