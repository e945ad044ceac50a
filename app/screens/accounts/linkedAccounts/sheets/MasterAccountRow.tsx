/*
 * Shows one connection as a pressable row and starts the flow for adding accounts from it. The
 * messaging supplies the text below the name and, through its severity, the color of that text.
 * The flow reports its progress through setIsLoading, which swaps the chevron for a spinner, and
 * its success through onLinkSuccess.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Icon, InstitutionLogo, Spinner } from '~/component-library';
import { isInactive } from '~/components/accounts/isInactive';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { LinkedAccountsSheetMasterAccountRow_MasterAccountFragmentDoc as masterAccountDocument } from './MasterAccountRow.generated';
import { StaticRow } from './StaticRow';
import { useColorsFromSeverity } from './useColorsFromSeverity';

interface Props {
  masterAccount: FragmentType<typeof masterAccountDocument>;
  onLinkSuccess: () => void;
  isDashboardAccountCard: boolean;
}

/** A linked bank from which the user can add more accounts. */
export function MasterAccountRow(props: Props) {
  const { onLinkSuccess, isDashboardAccountCard } = props;
  const masterAccount = getFragment(masterAccountDocument, props.masterAccount);
  const { status, institution } = masterAccount;
  // Set by the link flow, not by addAccount. Each row has its own state, so the spinner appears
  // only in the row whose flow is running.
  const [isLoading, setIsLoading] = useState(false);
  const messaging = useMasterAccountMessaging({ masterAccount });
  // Without messaging the severity is undefined. If there are no colors, StaticRow falls back to
  // its subtle default.
  const colors = useColorsFromSeverity(messaging?.severity);
  const { startAccountLinkFlow } = useMasterAccountActions({
    masterAccount,
    numberOfAccounts: null,
    onLoading: setIsLoading,
    // The wrapper keeps any arguments of the flow from reaching onLinkSuccess, which takes none.
    onSuccess: () => onLinkSuccess(),
  });

  // One press sends two events: the first names the bank and its status, the second tells where
  // the sheet was opened. Both go out before the flow starts, so a press counts even if the flow
  // fails.
  const addAccount = (): void => {
    trackEvent('Update Linked Account Clicked', {
      master_account_status: status,
      institutionName: `${institution.name} ${institution.plaid_institution_id ?? ''}`,
    });
    trackEvent('Add Account Clicked', {
      location: isDashboardAccountCard ? 'Add Account Bottom Sheet' : 'other',
    });
    // The request can end up with a different purpose. For a connection with the status “error”,
    // the tests expect “reconnect_update_accounts”.
    void startAccountLinkFlow({ institutionConnectPurpose: 'update_accounts' });
  };
  return (
    <StaticRow
      isLast
      icon={<InstitutionLogo institution={institution} isInactive={isInactive(status)} />}
      label={institution.name}
      description={messaging?.message}
      descriptionColor={colors?.textColor}
      item={
        isLoading ? (
          <Spinner size="small" />
        ) : (
          <Icon name="chevronRight" size={24} color="qz-color-icon-default" />
        )
      }
      onPress={addAccount}
    />
  );
}
