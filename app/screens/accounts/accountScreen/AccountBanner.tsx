/*
 * Chooses at most one banner for an account: an offer to upload a statement, or a request to
 * reconnect the bank. Accounts kept up to date by statements are dealt with first and never reach
 * the connection check.
 */
import type { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';
import { UseConnectAccount_MasterAccountFragmentDoc } from '~/components/linking/UseConnectAccount.generated';
import { getFragment } from '~/graphql/getFragment';
import { getStatementProduct } from '~/models/accounts/getStatementProduct';
import { isFedByBank } from '~/models/accounts/isFedByBank';
import { ReconnectAccountBanner } from './detail/ReconnectAccountBanner';
import { UploadAppleStatementBanner } from './detail/UploadAppleStatementBanner';

interface Props {
  account: NonNullable<ReturnType<typeof useAccountScreenQuery>['account']>;
  refetch: () => void;
}

/** Shows what the user must do so that the account stays up to date. */
export function AccountBanner({ account, refetch }: Props) {
  const { source, mostRecentBalanceHistory } = account;
  const masterAccount = getFragment(
    UseConnectAccount_MasterAccountFragmentDoc,
    account.masterAccount,
  );
  const product = getStatementProduct(source);
  if (product) {
    return (
      <UploadAppleStatementBanner
        mostRecentBalanceHistory={mostRecentBalanceHistory}
        product={product}
      />
    );
  }
  // Without a master account this is true as well, since the negation of undefined is true. It
  // therefore counts only together with isFedByBank.
  const needsUser =
    masterAccount?.metaStatus === 'requires_attention' || !masterAccount?.institution.enabled;
  // After a successful relink the account is loaded again, so that the banner can go once the new
  // status arrives.
  return isFedByBank(account) && needsUser ? (
    <ReconnectAccountBanner masterAccount={masterAccount} onRelinkSuccessful={refetch} />
  ) : null;
}
