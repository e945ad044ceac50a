import { randomUUID } from 'node:crypto';
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { change, requireFound } from '../../support/change.ts';
import { addDays } from '../../support/days.ts';
import { CARD_KINDS } from './cardKinds.ts';

interface CardRow {
  id: string;
  type: string;
  subject: string;
}

const SNOOZE_DAYS = 3;

/**
 * Issues today's to-do cards, at most one of each kind. After the user finishes a task, the next
 * one of its kind does not appear at once.
 */
export function issueCards(context: ServiceContext, today: string): void {
  const { db } = context;
  const householdId = requireHousehold(context);
  for (const [type, kind] of Object.entries(CARD_KINDS)) {
    const isResting = db
      .prepare('SELECT 1 FROM todo_cards WHERE user_id = ? AND type = ? AND issued_on > ?')
      .get(householdId, type, addDays(today, -(kind.restDays ?? 0)));
    const subject = isResting ? undefined : kind.findSubject(context, today);
    if (subject === undefined || !kind.isOpen(context, subject, today)) continue;
    db.prepare(
      'INSERT OR IGNORE INTO todo_cards (id, user_id, type, subject, issued_on) VALUES (?, ?, ?, ?, ?)',
    ).run(`todoCard_${randomUUID()}`, householdId, type, subject, today);
  }
}

/**
 * Returns the newest card of each kind, if its task is open and the user has not snoozed or
 * dismissed it.
 */
export function openCards(context: ServiceContext): CardRow[] {
  const today = todayOf(context);
  const rows = context.db
    .prepare(
      `SELECT id, type, subject FROM todo_cards
       WHERE rowid IN (SELECT max(rowid) FROM todo_cards WHERE user_id = ? GROUP BY type)
         AND NOT is_dismissed AND coalesce(snoozed_until, '') <= ?`,
    )
    .all(requireHousehold(context), today) as unknown as CardRow[];
  return Object.entries(CARD_KINDS).flatMap(([type, kind]) =>
    rows.filter((row) => row.type === type && kind.isOpen(context, row.subject, today)),
  );
}

export const todoCards = (context: ServiceContext) =>
  openCards(context).map(({ id, type, subject }) => ({
    id,
    type,
    ...CARD_KINDS[type]!.draw(context, subject),
  }));

function putAside(
  context: ServiceContext,
  id: string,
  assignment: string,
  value: string | number,
): void {
  change(context, (householdId) => {
    const row = context.db
      .prepare(`UPDATE todo_cards SET ${assignment} WHERE id = ? AND user_id = ? RETURNING id`)
      .get(value, id, householdId);
    requireFound(row, 'todoCardNodeId');
  });
}

export const dismissCard = (context: ServiceContext, id: string) =>
  putAside(context, id, 'is_dismissed = ?', 1);

export const snoozeCard = (context: ServiceContext, id: string) =>
  putAside(context, id, 'snoozed_until = ?', addDays(todayOf(context), SNOOZE_DAYS));

/** Dismisses the card about last month’s spending, because the user has looked at that month. */
export function finishMonthlyReview(context: ServiceContext): void {
  const card = openCards(context).find(({ type }) => type === 'monthly_spend_review');
  if (card) dismissCard(context, card.id);
}
