/*
 * Renders a card account as a row with its name, institution, number and current balance. The
 * spread passes exactly one of `logo` and `icon`: the institution's logo if the institution has an
 * ID, otherwise a generic credit card icon. `bordered` lets a parent separate the row from content
 * below it.
 */
import { ContentRow, type ContentRowProps, InstitutionLogo } from '~/component-library';
import { formatBalance } from '~/models/accounts/formatBalance';
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';
import type { CardAccount } from '~/models/debtPaydown/planAccounts';

interface Props {
  account: CardAccount;
  indicator?: ContentRowProps['indicator'];
  bordered?: boolean;
}

export function DebtPaydownOnboardingAccountRow({ account, indicator, bordered = false }: Props) {
  const { institution } = account;
  return (
    <ContentRow
      label={{ text: account.name, numberOfLines: 2 }}
      description={getInstitutionNameAndNumber(institution.name, account.number, 4)}
      value={formatBalance(account.currentBalance)}
      {...(institution.id
        ? { logo: <InstitutionLogo institution={institution} size={36} /> }
        : { icon: { name: 'creditCard', variant: 'nonSpendingCategory' } })}
      indicator={indicator}
      border={bordered}
    />
  );
}
