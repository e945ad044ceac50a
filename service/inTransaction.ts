import type { DatabaseSync } from 'node:sqlite';

const OUTER = { begin: 'BEGIN IMMEDIATE', keep: 'COMMIT', undo: 'ROLLBACK' };
const INNER = {
  begin: 'SAVEPOINT work',
  keep: 'RELEASE work',
  undo: 'ROLLBACK TO work; RELEASE work',
};

/** All of `work` is kept, or nothing: also when the process dies in the middle. */
export function inTransaction<Result>(db: DatabaseSync, work: () => Result): Result {
  const { begin, keep, undo } = db.isTransaction ? INNER : OUTER;
  db.exec(begin);
  try {
    const result = work();
    db.exec(keep);
    return result;
  } catch (error) {
    if (db.isTransaction) db.exec(undo);
    throw error;
  }
}
