import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';
import { beforeHistory } from './bankRecords.ts';
import { startBankCustomer } from './startBankCustomer.ts';

/**
 * Creates a bank customer the way older versions of the service did: each bank had its own paycheck
 * and bills. Data files may still contain such customers.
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
