import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';
import { beforeHistory } from './bankRecords.ts';
import { startBankCustomer } from './startBankCustomer.ts';

/**
 * Creates a bank customer as older versions of the service did. These versions gave a user one
 * paycheck and one set of bills at each bank. Data files may still contain such customers.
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
