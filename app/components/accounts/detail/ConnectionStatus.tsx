/*
 * Renders the connection card of an account: the dates of the first and last sync, a status row
 * with an explanation, and a footer with a single button. The connection's `metaStatus` decides
 * whether that button repairs or syncs. Each button does its own work and reports success through
 * a callback that this card passes on unchanged.
 */
import { Card, CardFooter, ContentRow } from '~/component-library';
import { UseConnectAccount_MasterAccountFragmentDoc } from '~/components/linking/UseConnectAccount.generated';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { ConnectionStatus_MasterAccountFragmentDoc as masterAccountDocument } from './ConnectionStatus.generated';
import { InstitutionStatusAndInfoModal } from './InstitutionStatusAndInfoModal';
import { ReconnectButton } from './ReconnectButton';
import { SyncButton } from './SyncButton';

interface Props {
  firstSyncDate: string | null | undefined;
  masterAccount: FragmentType<typeof masterAccountDocument>;
  onLearnMore: (helpArticleId: string) => void;
  onSyncSuccessful: () => void;
  onRelinkSuccessful: () => void;
}

/** Shows the status of an account's bank connection, with a button to sync or repair it. */
export function ConnectionStatus(props: Props) {
  const { firstSyncDate, onLearnMore, onSyncSuccessful, onRelinkSuccessful } = props;
  const masterAccount = getFragment(masterAccountDocument, props.masterAccount);
  // Unmasks a second fragment from the same object. `metaStatus` and the data for the reconnect
  // button belong to the linking code's fragment, while the last sync and the institution's flags
  // come from this card's own.
  const connection = getFragment(UseConnectAccount_MasterAccountFragmentDoc, masterAccount);
  const { id, last_fetch: lastFetch, institution } = masterAccount;
  // Repair takes precedence: a connection that requires attention gets no sync button. Otherwise
  // the id limits the sync to this connection, and the button is disabled while the institution's
  // updates are `down`. If the institution is not enabled, the card has no footer and the chosen
  // button is not shown.
  const button =
    connection.metaStatus === 'requires_attention' ? (
      <ReconnectButton masterAccount={connection} onRelinkSuccessful={onRelinkSuccessful} />
    ) : (
      <SyncButton
        text="Sync Account"
        size="large"
        masterAccountNodeId={id}
        disabled={institution.transaction_update_status === 'down'}
        onSyncSuccessful={onSyncSuccessful}
      />
    );
  return (
    <Card
      title="Connection Status"
      footer={
        institution.enabled ? (
          <CardFooter footerType="singleButton" hasBorder button={button} />
        ) : undefined
      }
    >
      <ContentRow
        label="First Synced"
        value={firstSyncDate ? formatDate(firstSyncDate, 'MMM d, yyyy') : '-'}
        border
      />
      <ContentRow label="Last Synced" value={lastFetch ? formatTimeAgo(lastFetch) : '-'} border />
      <InstitutionStatusAndInfoModal masterAccount={masterAccount} onLearnMore={onLearnMore} />
    </Card>
  );
}
