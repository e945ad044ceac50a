/*
 * Draws the row at the top of a connection and, when there is a message, a dismissible banner
 * under it. The fragment supplies the name and the data for the description, while the message
 * comes from the caller. Dismissing is passed on to the caller as well, because the header keeps
 * no state of its own.
 */
import type { ReactNode } from 'react';
import { BannerInline, Box, ContentRow } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import type { MasterAccountMessaging } from '~/models/accounts/getMasterAccountMessaging';
import { useMasterAccountDescription } from './useMasterAccountDescription';
import { MasterAccountHeader_MasterAccountFragmentDoc } from './MasterAccountHeader.generated';

interface Props {
  masterAccount: FragmentType<typeof MasterAccountHeader_MasterAccountFragmentDoc>;
  logo: ReactNode;
  masterAccountMessaging: MasterAccountMessaging | null;
  onDismissMasterAccountMessage: () => void;
}

/**
 * Shows the bank’s name. Below it is the time of the last update, or a message if the connection
 * needs attention.
 */
export function MasterAccountHeader(props: Props) {
  const { logo, masterAccountMessaging, onDismissMasterAccountMessage } = props;
  const masterAccount = getFragment(
    MasterAccountHeader_MasterAccountFragmentDoc,
    props.masterAccount,
  );
  // Only the first account’s history is counted. Without accounts this is undefined, and the count
  // below falls back to 0.
  const firstAccount = masterAccount.accounts.edges[0]?.node;
  const description = useMasterAccountDescription({
    masterAccount,
    balanceHistoryCount: firstAccount?.balanceHistory.edges.length ?? 0,
  });
  // Messaging can exist without a message, for example with only an action. The row then keeps its
  // normal description and no banner appears.
  const message = masterAccountMessaging?.message;
  return (
    <>
      <ContentRow
        logo={logo}
        label={{ text: masterAccount.institution.name, weight: 'medium' }}
        description={message ? 'Institution disconnected' : description}
      />
      {message && (
        <Box ph={2} pb={2}>
          <BannerInline
            variant="systemWarning"
            icon="info"
            body={message}
            isDismissible
            dismissOnPress={onDismissMasterAccountMessage}
          />
        </Box>
      )}
    </>
  );
}
