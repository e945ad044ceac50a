import type { CreditAccount } from './CreditReport';
import { toNormalCasing } from './toNormalCasing';

/** Empty for an account that has neither an alias nor a name. */
export const getFormattedAccountName = (
  account: Pick<CreditAccount, 'name' | 'carvolinUserDefinedAlias'>,
): string => account.carvolinUserDefinedAlias || toNormalCasing(account.name);
