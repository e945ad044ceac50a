/*
 * Stores answers to the recommendation survey and decides when to show it. Answers for any product
 * are stored, but only those about the app affect the due date, which is worked out from sign-up
 * and the latest answer.
 */
import { dayOf, requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { refuse } from '../../support/change.ts';
import { addDays } from '../../support/days.ts';
import { requireText } from '../../validation.ts';

const APP = 'velmor_money';
const FIRST_ASKED_AFTER_DAYS = 90;
const ASKED_AGAIN_AFTER_DAYS = 365;

interface NpsResponse {
  score: number;
  comment?: string | null;
  product: string;
}

export function keepNpsResponse(context: ServiceContext, { score, comment, product }: NpsResponse) {
  if (score < 0 || score > 10) refuse('score', 'Score must be from 0 to 10');
  const text = requireText('comment', comment, { min: 0, max: 5000 });
  context.db
    .prepare('INSERT INTO nps_responses VALUES (?, ?, ?, ?, ?)')
    .run(requirePerson(context), product, score, text || null, todayOf(context));
}

export function isNpsDue(context: ServiceContext, product?: string | null): boolean {
  // A missing product means the app. The survey is not shown for others.
  if ((product ?? APP) !== APP) return false;
  const user = context.db
    .prepare(
      `SELECT created_at, (SELECT max(day) FROM nps_responses
         WHERE user_id = users.id AND product = ?) AS answered FROM users WHERE id = ?`,
    )
    .get(APP, requirePerson(context)) as { created_at: string; answered: string | null };
  // Days are ISO text, so they compare in time order. On 2027-04-01, 90 days ago is 2027-01-01,
  // and a sign-up on that day already counts.
  const ago = (days: number) => addDays(todayOf(context), -days);
  return (
    dayOf(context, user.created_at) <= ago(FIRST_ASKED_AFTER_DAYS) &&
    (user.answered ?? '') <= ago(ASKED_AGAIN_AFTER_DAYS)
  );
}
