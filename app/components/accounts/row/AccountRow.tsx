/*
 * Unpacks the account fragment, derives default texts from it with `describeAccountRow`, and lets
 * the caller's props replace them one by one. The visible row and its accessibility label share
 * the same label text.
 */
import {
  ContentRow,
  type ContentRowProps,
  getAccountAccessibilityLabel,
  InstitutionLogo,
} from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { describeAccountRow } from '~/models/accounts/describeAccountRow';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';
import { AccountRow_AccountFragmentDoc } from './AccountRow.generated';

interface Props {
  account: FragmentType<typeof AccountRow_AccountFragmentDoc>;
  hasBorder?: boolean | undefined;
  labelText?: string | undefined;
  description?: ContentRowProps['description'];
  /**
   * A value that is not a string is displayed, but the accessibility label then uses the account's
   * own value, because it needs text.
   */
  value?: ContentRowProps['value'];
}

/** The list row of a linked account, which opens the account's screen. */
export function AccountRow({ account: fragment, hasBorder, labelText, description, value }: Props) {
  const account = getFragment(AccountRow_AccountFragmentDoc, fragment);
  // The logo and the bank's name come from the connection, so an account without one has no row.
  if (!account.masterAccount) return null;

  const { institution } = account.masterAccount;
  const own = describeAccountRow(account, institution.name);
  // Only null and undefined fall back to the account's name. An empty `labelText` stays empty.
  const label = labelText ?? account.name;
  return (
    <ContentRow
      logo={<InstitutionLogo institution={institution} size={36} />}
      logoWidth="medium"
      label={label}
      description={description ?? { text: own.description, numberOfLines: 1 }}
      value={value ?? own.value}
      border={hasBorder}
      accessibilityLabel={getAccountAccessibilityLabel({
        bankName: institution.name,
        last4: account.number,
        accountName: label,
        value: typeof value === 'string' ? value : own.value,
      })}
      onPress={() => void navigateToAccountScreen(account)}
    />
  );
}
