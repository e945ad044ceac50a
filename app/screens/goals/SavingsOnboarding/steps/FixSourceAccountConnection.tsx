/*
 * Asks the user to repair the lost connection of the chosen source account. The account's details
 * come from a GraphQL fragment, and its master account is what the linking flow works on. The
 * warning row and the button both start that flow through fix, and onDone is called once it
 * succeeds.
 */
import { useState } from 'react';
import { Button, Card, ContentRow, InstitutionLogo } from '~/component-library';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { renderAccountNumber } from '~/models/accounts/renderAccountNumber';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import { FixSourceAccountConnection_AccountFragmentDoc as accountDocument } from './AssociatedMasterAccountRelink.generated';
import type { StepProps } from './StepProps';

interface Props extends StepProps {
  disconnectedAccount: FragmentType<typeof accountDocument>;
  onDone: () => void;
}

export function FixSourceAccountConnection({
  currentState,
  disconnectedAccount,
  onDone,
  ...controls
}: Props) {
  const { name, number, institution, masterAccount } = getFragment(
    accountDocument,
    disconnectedAccount,
  );
  // Set by the linking hook through onLoading, so it follows the flow's own progress.
  const [isBusy, setIsBusy] = useState(false);
  const { startAccountLinkFlow } = useMasterAccountActions({
    masterAccount,
    numberOfAccounts: null,
    onLoading: setIsBusy,
    // Wrapped so that onDone receives no arguments from the hook.
    onSuccess: () => onDone(),
  });
  const fix = () => {
    // The button is disabled while busy, but the row above it stays pressable. Without this check,
    // tapping the row could start a second flow.
    if (!isBusy) void startAccountLinkFlow({ institutionConnectPurpose: 'update_accounts' });
  };

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step)}
      title="Reconnect Account"
      subtitle="Looks like we lost the connection with the account you chose. Go ahead and fix it so we can withdraw your savings."
    >
      <Card variant="secondary">
        <ContentRow
          border
          logo={<InstitutionLogo institution={institution} size={36} />}
          label={name}
          description={renderAccountNumber(number, 4)}
          indicator={{ name: 'errorOutline', color: 'qz-color-icon-semantic-systemWarning' }}
          onPress={fix}
        />
        <Button
          m={2}
          variant="warning"
          label="Fix Connection"
          isLoading={isBusy}
          isDisabled={isBusy}
          onPress={fix}
        />
      </Card>
    </PrimaryLayout>
  );
}
