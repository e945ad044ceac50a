/*
 * Renders one account as a pressable row with its type icon, name and broad type, while the caller
 * supplies the value, border and press action, so the age lists and the yearly view can share it.
 */
import { ContentRow, type ContentRowProps, EmojiIcon } from '~/component-library';
import { getAccountTypeIcon, getBroadAccountType } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';

export const AccountRow = ({
  account,
  ...row
}: Pick<ContentRowProps, 'value' | 'border' | 'onPress'> & { account: CreditAccount }) => (
  <ContentRow
    logo={<EmojiIcon emoji={getAccountTypeIcon(account.type)} />}
    label={{ text: getFormattedAccountName(account), numberOfLines: 2 }}
    description={getBroadAccountType(account)}
    {...row}
  />
);
