import type { DatabaseSync } from 'node:sqlite';

const OUTER = { begin: 'BEGIN IMMEDIATE', keep: 'COMMIT', undo: 'ROLLBACK' };
const INNER = {
  begin: 'SAVEPOINT work',
  keep: 'RELEASE work',
  undo: 'ROLLBACK TO work; RELEASE work',
};

const waiting = new WeakMap<DatabaseSync, (() => void)[]>();

/** All of `work` is kept, or nothing: also when the process dies in the middle. */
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

/** Answers what `work` would find, and keeps nothing of what it does. */
export function tryOut<Result>(db: DatabaseSync, work: () => Result): Result {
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

/** For what can't be undone: it waits until the changes that it belongs to are kept, and goes with them. */
export function onceKept(db: DatabaseSync, effect: () => void): void {
  const effects = db.isTransaction && waiting.get(db);
  if (effects) effects.push(effect);
  else effect();
}
