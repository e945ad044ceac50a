import { requireHousehold, requirePerson, ServiceError, type ServiceContext } from '../context.ts';
import { inTransaction } from '../inTransaction.ts';
import { forget } from './once.ts';

/**
 * Calls `work`, and saves either all of its changes or, if it throws, none. Afterwards, the rest of
 * the request loads its data again.
 */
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

/**
 * Refuses the request if the entry is missing. Another user's id causes the same error, so nobody
 * can find out which ids exist.
 */
export function requireFound<Entry>(entry: Entry | null | undefined, field: string): Entry {
  return entry ?? refuse(field, 'Not found');
}
