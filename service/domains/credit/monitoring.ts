import { requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import { addAlert, findChanges } from './alerts.ts';
import { creditFileOf, keepListed } from './creditFile.ts';
import { issueReport } from './report.ts';
import { scoreOn } from './score.ts';
import { updateSubscription } from './subscription.ts';

const WEEK = 7;

export const scoresOf = (context: ServiceContext) =>
  context.db
    .prepare(
      'SELECT score, date AS score_date FROM credit_scores WHERE user_id = ? ORDER BY date DESC',
    )
    .all(requirePerson(context)) as { score: string; score_date: string }[];

export function nextScoreDate(context: ServiceContext): string | null {
  const { last } = context.db
    .prepare('SELECT max(date) AS last FROM credit_scores WHERE user_id = ?')
    .get(requirePerson(context)) as { last: string | null };
  return last && addDays(last, WEEK);
}

const addScore = (context: ServiceContext, day: string, score: string) =>
  context.db
    .prepare('INSERT INTO credit_scores VALUES (?, ?, ?)')
    .run(requirePerson(context), day, score);

/**
 * Marks the user as verified and issues the first report. Adds scores for past weeks, too, because
 * the bureau already knew the user. Alerts only begin with the next weekly check.
 */
export function startMonitoring(context: ServiceContext, weeksBack = 26): void {
  updateSubscription(context, {
    source: 'velmor',
    is_verified: 1,
    identity_check: null,
    questions: null,
    failures: 0,
    fulfillment_failed_at: null,
  });
  const [file, today] = [creditFileOf(context), todayOf(context)];
  context.db.prepare('DELETE FROM credit_scores WHERE user_id = ?').run(requirePerson(context));
  for (let week = weeksBack; week >= 0; week -= 1) {
    const day = addDays(today, -week * WEEK);
    addScore(context, day, scoreOn(file, day));
  }
  issueReport(context);
}

/**
 * Runs the weekly checks that are due. Each adds a score, and an alert for each change in that
 * week.
 */
export function monitor(context: ServiceContext): void {
  const today = todayOf(context);
  for (let day = nextScoreDate(context); day && day <= today; day = addDays(day, WEEK)) {
    const file = creditFileOf(context);
    keepListed(context, file, day);
    addScore(context, day, scoreOn(file, day));
    for (const finding of findChanges(file, addDays(day, -WEEK), day)) addAlert(context, finding);
  }
}
