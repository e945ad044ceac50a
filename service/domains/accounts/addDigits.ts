import type { ServiceContext } from '../../context.ts';
import { accounts, type AccountRow } from './rows.ts';

const nameOf = (account: AccountRow): string => account.custom_name ?? account.name;

/**
 * If another account has the same name, adds the last digits to distinguish them: `Visa •••1234`.
 */
export function addDigits(
  context: ServiceContext,
  account: AccountRow,
  name = nameOf(account),
): string {
  const isShared = [...accounts(context).values()].some(
    (other) => other.id !== account.id && nameOf(other) === nameOf(account),
  );
  return isShared && account.number ? `${name} •••${account.number}` : name;
}
