import type { CreditAccount } from './CreditReport';
import { toNormalCasing } from './toNormalCasing';

/** Returns an empty string if the account has neither an alias nor a name. */
export const getFormattedAccountName = (
  account: Pick<CreditAccount, 'name' | 'carvolinUserDefinedAlias'>,
): string => account.carvolinUserDefinedAlias || toNormalCasing(account.name);
