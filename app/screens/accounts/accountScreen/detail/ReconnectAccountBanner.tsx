import { BannerFixed } from '~/component-library';
import type { UseConnectAccount_MasterAccountFragment } from '~/components/linking/UseConnectAccount.generated';
import { useReconnect } from '~/components/accounts/useReconnect';

interface Props {
  masterAccount: UseConnectAccount_MasterAccountFragment;
  onRelinkSuccessful?: (() => void) | undefined;
}

/**
 * Says that the account no longer receives updates. If the bank is still supported, the user can
 * tap to repair the connection.
 */
export function ReconnectAccountBanner({ masterAccount, onRelinkSuccessful }: Props) {
  const { reconnect } = useReconnect(masterAccount, onRelinkSuccessful);
  if (masterAccount.institution.enabled) {
    return (
      <BannerFixed
        variant="warning"
        label="This account requires attention. Tap to fix."
        indicator="chevronRight"
        onPress={reconnect}
      />
    );
  }
  const provider = masterAccount.source === 'akoya' ? 'Akoya' : 'Plaid';
  return (
    <BannerFixed
      variant="warning"
      label={`This account has stopped receiving updates because it is no longer supported by ${provider}.`}
    />
  );
}
