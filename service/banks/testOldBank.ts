import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';
import { beforeHistory } from './bankRecords.ts';
import { startBankCustomer } from './startBankCustomer.ts';

/**
 * Creates a bank customer as older versions did. Each bank then had its own paycheck and bills,
 * even if the user had several banks. Stored banks may still be like this.
 */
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
