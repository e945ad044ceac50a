/*
 * Renders one connection, choosing first by its source and then by the design. Connections fed by
 * Apple statements are handed to `AppleCardMasterAccount`, and the others get a header, their
 * accounts and a row of actions. The handlers for linking, unlinking and dismissing a message come
 * from `useMasterAccountActions`, which reports loading to this component and its parent and asks
 * for a refetch after success.
 */
import { useState } from 'react';
import { Box, Button, Card, InstitutionLogo, Link, Row } from '~/component-library';
import { AccountDisplay } from '~/components/accounts/AccountDisplay';
import { isInactive } from '~/components/accounts/isInactive';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { canBeUnlinked } from '~/models/accounts/canBeUnlinked';
import { isError } from '~/models/accounts/isError';
import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';
import { AppleCardMasterAccount } from '../appleStatements/AppleCardMasterAccount';
import { getUpdateActionKind } from '../appleStatements/getUpdateActionKind';
import { MasterAccount_MasterAccountFragmentDoc } from './MasterAccount.generated';
import { MasterAccountFixButton } from './MasterAccountFixButton';
import { MasterAccountHeader } from './MasterAccountHeader';
import { useAddAccount } from './useAddAccount';

interface Props {
  masterAccount: FragmentType<typeof MasterAccount_MasterAccountFragmentDoc>;
  onLoading: (isLoading: boolean) => void;
  refetch: () => void;
  /**
   * `getUpdateActionKind` receives the whole props object and reads this flag and the next one, so
   * their names must match its `Viewer`.
   */
  hasPlaidAppleCardAccount: boolean;
  isApplePlaidIntegrationCohort: boolean;
  isNewLinkedAccountsUiMarch2026: boolean;
}

const LOGO_SIZE = 36;

/** Shows a connection to a bank with its accounts, its problems and the possible actions. */
export function MasterAccount(props: Props) {
  const { onLoading, refetch, isNewLinkedAccountsUiMarch2026: isNewUi } = props;
  const masterAccount = getFragment(MasterAccount_MasterAccountFragmentDoc, props.masterAccount);
  const { source, status, attributes, institution, accounts } = masterAccount;
  const numberOfAccounts = accounts.edges.length;

  // The hooks come before the early return for Apple statements, because React needs them in the
  // same order at every render, whatever the source is.
  const [isLoading, setIsLoading] = useState(false);
  const masterAccountMessaging = useMasterAccountMessaging({ masterAccount, numberOfAccounts });
  const { startAccountLinkFlow, onUnlinkMasterAccount, onMasterAccountMessageDismissed } =
    useMasterAccountActions({
      masterAccount,
      numberOfAccounts,
      // The local state drives the loading state of the fix button, while the callback lets the
      // parent react to the same change.
      onLoading: (isNowLoading) => {
        setIsLoading(isNowLoading);
        onLoading(isNowLoading);
      },
      onSuccess: () => refetch(),
    });
  const addAccount = useAddAccount(masterAccount, startAccountLinkFlow);

  const logo = (
    <InstitutionLogo institution={institution} size={LOGO_SIZE} isInactive={isInactive(status)} />
  );
  // The comparison also narrows `source` to the keys that `AppleCardMasterAccount` accepts for
  // looking up the product.
  if (source === 'applecard_csv' || source === 'applesavings_csv') {
    return (
      <AppleCardMasterAccount
        logo={logo}
        firstAccount={accounts.edges[0]?.node}
        institutionName={institution.name}
        source={source}
        updateActionKind={getUpdateActionKind(props)}
        onUnlinkMasterAccount={onUnlinkMasterAccount}
        isNewLinkedAccountsUiMarch2026={isNewUi}
      />
    );
  }

  const header = (
    <MasterAccountHeader
      masterAccount={masterAccount}
      logo={logo}
      masterAccountMessaging={masterAccountMessaging}
      onDismissMasterAccountMessage={onMasterAccountMessageDismissed}
    />
  );
  // False if the connection cannot be unlinked, which React renders as nothing.
  const unlink = canBeUnlinked(masterAccount) && (
    <Link label="Unlink" onPress={onUnlinkMasterAccount} />
  );
  // Repairing takes precedence over adding accounts: a broken connection with a message gets the
  // fix button even if it is `linkable`. An error without a message falls through to the
  // `linkable` check, and without that attribute the result is false.
  const action =
    masterAccountMessaging && isError(masterAccount) ? (
      <MasterAccountFixButton
        masterAccountMessaging={masterAccountMessaging}
        isLoading={isLoading}
        onFixLinkPress={startAccountLinkFlow}
        isPlaidAppleCard={institution.plaid_institution_id === PLAID_APPLE_INSTITUTION_ID}
      />
    ) : (
      attributes.includes('linkable') && (
        <Button
          variant={isNewUi ? 'primary' : 'secondary'}
          size="medium"
          label="Add Account"
          onPress={addAccount}
        />
      )
    );

  // The new design puts the accounts above the actions, with “Unlink” first. If `unlink` is false,
  // the other action moves to the start of the row.
  if (isNewUi) {
    return (
      <Card>
        {header}
        <AccountDisplay masterAccount={masterAccount} />
        <Row
          alignItems="center"
          justifyContent="space-between"
          ph={2}
          pv={2}
          bt={1}
          borderColor="qz-color-border-default"
        >
          {unlink}
          {action}
        </Row>
      </Card>
    );
  }
  // Here the actions come before the accounts, with “Unlink” last. The empty `Box` fills the place
  // of a missing action, because `space-between` would otherwise move “Unlink” to the start of the
  // row.
  return (
    <Box backgroundColor="qz-color-fill-default">
      {header}
      <Row alignItems="center" justifyContent="space-between" ph={2} pb={2}>
        {action || <Box />}
        {unlink}
      </Row>
      <AccountDisplay masterAccount={masterAccount} />
    </Box>
  );
}
