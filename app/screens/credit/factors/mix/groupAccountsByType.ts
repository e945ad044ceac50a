import { ACCOUNT_CATEGORIES, AccountCategoryLabel } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { readDollars } from '~/models/credit/readDollars';

const CATEGORIES = ACCOUNT_CATEGORIES.filter(
  (category) => category.label_singular !== AccountCategoryLabel.UtilityCompany,
);
const OTHER = { label: 'Other Accounts', emoji: 'dollar' };

const getGroup = ({ type }: CreditAccount) =>
  CATEGORIES.find(({ accountTypes }) => accountTypes.has(type ?? '')) ?? OTHER;

const getBalance = ({ balance }: CreditAccount) => readDollars(balance) ?? Number.MIN_SAFE_INTEGER;

/**
 * Groups the accounts by type, starting with the type that has the most accounts. In each group,
 * the account with the highest balance comes first.
 */
export const groupAccountsByType = (accounts: readonly CreditAccount[]) =>
  [...CATEGORIES, OTHER]
    .map((group) => ({
      label: group.label,
      emoji: group.emoji,
      categoryAccounts: accounts
        .filter((account) => getGroup(account) === group)
        .sort(
          (a, b) => getBalance(b) - getBalance(a) || (a.name ?? '').localeCompare(b.name ?? ''),
        ),
    }))
    .sort((a, b) => b.categoryAccounts.length - a.categoryAccounts.length);
