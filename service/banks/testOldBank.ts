import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';
import { beforeHistory } from './bankRecords.ts';
import { startBankCustomer } from './startBankCustomer.ts';

/** Somebody's accounts of when every bank brought all pay and bills. Linked, they go on so. */
export const openOldBank = (
  db: DatabaseSync,
  userId: string,
  institution: string,
  today: string,
): unknown =>
  startBankCustomer(db, {
    id: institution,
    userId,
    plan: { kind: 'linked', institution, linkedOn: today },
    from: addDays(beforeHistory(today), 1),
    today,
  });
