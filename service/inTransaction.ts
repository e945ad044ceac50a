import type { DatabaseSync } from 'node:sqlite';

const OUTER = { begin: 'BEGIN IMMEDIATE', keep: 'COMMIT', undo: 'ROLLBACK' };
const INNER = {
  begin: 'SAVEPOINT work',
  keep: 'RELEASE work',
  undo: 'ROLLBACK TO work; RELEASE work',
};

const waiting = new WeakMap<DatabaseSync, (() => void)[]>();

/**
 * Runs `work` in a database transaction. Saves all of its changes, or none if `work` throws or the
 * process dies.
 */
export function inTransaction<Result>(db: DatabaseSync, work: () => Result): Result {
  const { begin, keep, undo } = db.isTransaction ? INNER : OUTER;
  const effects = waiting.get(db) ?? [];
  waiting.set(db, effects);
  const earlier = effects.length;
  let result;
  db.exec(begin);
  try {
    result = work();
    db.exec(keep);
  } catch (error) {
    effects.length = earlier;
    if (db.isTransaction) db.exec(undo);
    throw error;
  }
  if (!db.isTransaction) for (const effect of effects.splice(0)) effect();
  return result;
}

/** Returns the result of `work`, but undoes its changes. */
export function withoutSaving<Result>(db: DatabaseSync, work: () => Result): Result {
  const found: Result[] = [];
  const stop = new Error('Only tried out');
  try {
    inTransaction(db, () => {
      found.push(work());
      throw stop;
    });
  } catch (error) {
    if (error !== stop) throw error;
  }
  return found[0]!;
}

/**
 * Runs an effect that cannot be undone, such as an email, once the current transaction is saved. If
 * the transaction fails, the effect never runs.
 */
export function afterCommit(db: DatabaseSync, effect: () => void): void {
  const effects = db.isTransaction && waiting.get(db);
  if (effects) effects.push(effect);
  else effect();
}
