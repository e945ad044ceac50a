/*
 * Applies an update to one challenge: a new count, a new status, or whether it is dismissed. The
 * new count is merged in before the goal is judged, and all checks come before the single UPDATE,
 * so a refused request leaves the row as it was.
 */
import { momentOf, todayOf, type ServiceContext } from '../../context.ts';
import type { UpdateChallengeInput } from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { requireDay } from '../../validation.ts';
import { findChallenge, KINDS } from './challenges.ts';
import { readData } from './readData.ts';

/**
 * "failed" and "claimed" have no entry, so they are final.
 */
const NEXT_STATUSES: Record<string, string[]> = {
  active: ['completed', 'failed'],
  completed: ['claimed'],
};

function requireCount(counter: string, value: unknown): number {
  const most = counter === 'reviews' ? 2 : Number.MAX_SAFE_INTEGER;
  const isCount = typeof value === 'number' && Number.isInteger(value) && value >= 0;
  return isCount && value <= most ? value : refuse(counter, 'Count is invalid');
}

export function updateChallenge(context: ServiceContext, input: UpdateChallengeInput): void {
  const challenge = requireFound(findChallenge(context, input.challengeId), 'challengeId');
  const { counter, goal = 0 } = KINDS.get(challenge.type) ?? {};
  // Without a counter the list is [undefined], which matches no key, so any data is refused.
  const written = readData(input.data, [counter]);
  const counts = counter &&
    counter in written && { [counter]: requireCount(counter, written[counter]) };
  // Merging first lets one request send the last count and complete the challenge: with 2 logins
  // stored, a request with 3 logins and "completed" passes.
  const data = { ...challenge.data, ...counts };

  const status = input.status ?? challenge.status;
  const isChanging = status !== challenge.status;
  if (isChanging && !NEXT_STATUSES[challenge.status]?.includes(status))
    refuse('status', `A challenge that is ${challenge.status} can’t be changed like this`);
  // Spending exactly the limit still counts as keeping it.
  const isMet = counter ? data[counter]! >= goal : data.spend! <= data.spend_limit!;
  if (isChanging && status === 'completed' && !isMet)
    refuse('status', 'The challenge’s goal has not been reached');
  // Refuses "failed" if a refund has brought the spending below the limit again. The phone may not
  // know of the refund, and the status would be final.
  if (isChanging && status === 'failed' && !counter && isMet)
    refuse('status', 'The challenge’s limit was kept');

  // Only leaving "active" sets the completion date. A later change to "claimed" keeps it.
  const endsNow = isChanging && challenge.status === 'active';
  // Patches only the counter into the stored JSON, because challenge.data also holds the
  // calculated spending, which must not be saved.
  context.db
    .prepare(
      `UPDATE challenges SET status = ?, dismissed = ?, data = json_patch(data, ?), updated_at = ?,
         completed_date = ? WHERE id = ?`,
    )
    .run(
      status,
      Number(input.dismissed ?? challenge.dismissed),
      JSON.stringify({ ...counts }),
      momentOf(context),
      endsNow
        ? requireDay('completedDate', input.completedDate ?? todayOf(context))
        : challenge.completedDate,
      challenge.id,
    );
}
