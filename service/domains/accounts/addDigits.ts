import type { ServiceContext } from '../../context.ts';
import { accounts, type AccountRow } from './rows.ts';

const nameOf = (account: AccountRow): string => account.custom_name ?? account.name;

/**
 * Names an account, or a bill that pays it, in a message. Banks call many accounts the same, so the
 * last digits follow if the household has another account of this name: `Visa •••1234`.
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
