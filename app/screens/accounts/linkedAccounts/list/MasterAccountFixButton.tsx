/*
 * Renders the button that repairs a connection, or nothing when the messaging holds neither a
 * message nor an action. The message decides the label and, together with the Apple flag, the
 * purpose passed to onFixLinkPress.
 */
import { Button } from '~/component-library';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { MasterAccountMessaging } from '~/models/accounts/getMasterAccountMessaging';

interface Props {
  masterAccountMessaging: MasterAccountMessaging;
  isLoading: boolean;
  onFixLinkPress: (options?: { institutionConnectPurpose: InstitutionConnectPurpose }) => unknown;
  isPlaidAppleCard: boolean;
}

export function MasterAccountFixButton(props: Props) {
  const { masterAccountMessaging, isLoading, onFixLinkPress, isPlaidAppleCard } = props;
  const { message, action } = masterAccountMessaging;
  // An action without a message still shows the button, labelled “Relink Account”. A press then
  // calls onFixLinkPress without options, even for Apple.
  if (!message && !action) return null;
  const fix = (): void => {
    // For Apple, the user must also select the accounts again, because Apple shares each account
    // separately.
    if (message && isPlaidAppleCard)
      onFixLinkPress({ institutionConnectPurpose: 'update_accounts' });
    else onFixLinkPress();
  };
  return (
    <Button
      variant="warning"
      size="medium"
      label={message ? 'Fix Connection' : 'Relink Account'}
      isLoading={isLoading}
      isDisabled={isLoading}
      onPress={fix}
    />
  );
}
