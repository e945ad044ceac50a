import { requireHousehold, requirePerson, ServiceError, type ServiceContext } from '../context.ts';
import { inTransaction } from '../inTransaction.ts';
import { forget } from './once.ts';

/** Carries a change out whole or not at all; the answer is then read afresh. */
export function change<Result>(
  context: ServiceContext,
  work: (householdId: string, personId: string) => Result,
): Result {
  const [householdId, personId] = [requireHousehold(context), requirePerson(context)];
  try {
    return inTransaction(context.db, () => work(householdId, personId));
  } finally {
    forget(context);
  }
}

export function refuse(field: string, message: string): never {
  throw new ServiceError('VALIDATION_FAILED', message, { fields: { [field]: message } });
}

/** Someone else's id is answered like one that doesn't exist. */
export function requireFound<Entry>(entry: Entry | null | undefined, field: string): Entry {
  return entry ?? refuse(field, 'Not found');
}
