/*
 * Renders a card with one expandable row for each account type and, inside it, one row for each
 * account. `groupAccountsByType` supplies the groups, largest first, with the highest balance
 * leading each group. It also returns groups without accounts, so those still get a row. Accounts
 * that match none of its categories land in 'Other Accounts'.
 */
import { Card, CardTitle, ContentRow, ContentRowExpandable, EmojiIcon } from '~/component-library';
import type { AccountStatus } from '~/models/credit/bureauValues';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { readDollars } from '~/models/credit/readDollars';
import { formatDollars } from '~/utilities/money/formatDollars';
import type { WithAccounts } from '../../CreditScreenProps';
import { groupAccountsByType } from './groupAccountsByType';

interface Props extends WithAccounts {
  accounts: readonly CreditAccount[];
  /**
   * Printed after the count and not used as a filter, so the caller must pass accounts that
   * already match it.
   */
  status: AccountStatus;
}

export const AccountTypesCard = ({
  accounts,
  status,
  navigateToCreditScoreAccountDetail,
}: Props) => (
  <Card title={<CardTitle title="Account Types" />}>
    {groupAccountsByType(accounts).map(({ label, emoji, categoryAccounts }, place, groups) => {
      // An empty group shows a count of 0 in the subtle color and gets no child rows. With 3
      // accounts, the rows at index 0 and 1 have a border and the one at 2 has none.
      const { length } = categoryAccounts;
      return (
        <ContentRowExpandable
          key={label}
          logo={<EmojiIcon emoji={emoji} />}
          label={label}
          value={{
            text: `${length} ${status}`,
            color: length ? 'qz-color-text-default' : 'qz-color-text-subtle',
          }}
          border={place < groups.length - 1}
        >
          {length > 0 &&
            categoryAccounts.map((account, index) => (
              <ContentRow
                key={account.originalIndex}
                label={getFormattedAccountName(account)}
                description={account.type}
                value={readDollars(account.balance) !== null && formatDollars(account.balance)}
                border={index < length - 1}
                onPress={() =>
                  navigateToCreditScoreAccountDetail({ accountIndex: account.originalIndex })
                }
              />
            ))}
        </ContentRowExpandable>
      );
    })}
  </Card>
);
