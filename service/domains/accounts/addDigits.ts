import type { ServiceContext } from '../../context.ts';
import { accounts, type AccountRow } from './rows.ts';

const nameOf = (account: AccountRow): string => account.custom_name ?? account.name;

/**
 * Returns the name of an account, or of the bill that pays it, for a message. If the household has
 * another account of the same name, the last digits follow: `Visa •••1234`.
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
