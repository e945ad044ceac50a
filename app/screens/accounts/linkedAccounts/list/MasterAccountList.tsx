/*
 * Lists the user’s bank connections below the messages about institutions. The viewer’s
 * connections are filtered and sorted first, and each one is then handed to its own MasterAccount
 * along with flags read from the viewer. If no connection is left after the filter, a placeholder
 * replaces everything, including the messages.
 */
import { Fragment } from 'react';
import { BannerInline, Box } from '~/component-library';
import { NoMasterAccounts } from '~/components/linking/NoMasterAccounts';
import { ScreenName } from '~/components/linking/ScreenName';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { isNewLinkedAccountsUi } from '../isNewLinkedAccountsUi';
import { MasterAccount } from './MasterAccount';
import { MasterAccountList_ViewerFragmentDoc } from './MasterAccountList.generated';
import { sortMasterAccounts } from './sortMasterAccounts';

interface Props {
  viewer: FragmentType<typeof MasterAccountList_ViewerFragmentDoc>;
  refetch: () => void;
  /** Called when an action for one of the connections starts and ends. */
  onLoading: (isLoading: boolean) => void;
}

export function MasterAccountList({ viewer: data, refetch, onLoading }: Props) {
  const viewer = getFragment(MasterAccountList_ViewerFragmentDoc, data);
  // Missing edges count as an empty list. Sorting also drops manual and corepro entries, so a user
  // who has only those gets the placeholder below.
  const masterAccounts = sortMasterAccounts(
    viewer.masterAccounts?.edges.map(({ node }) => node) ?? [],
  );
  const isNewUi = isNewLinkedAccountsUi(viewer);
  if (masterAccounts.length === 0) {
    return <NoMasterAccounts screen={ScreenName.SettingsMasterAccount} refetch={refetch} />;
  }

  // Any severity other than “warning” gets the informational look. The title stands in as the key
  // when a message has no institution ID.
  const messages = viewer.institutionMessaging.map((message) => (
    <BannerInline
      key={message.institutionPlaidId ?? message.title}
      title={message.title}
      body={message.body}
      {...(message.severity === 'warning'
        ? { variant: 'systemWarning', icon: 'warning' }
        : { variant: 'informational', icon: 'info' })}
    />
  ));
  // The new UI takes the banners without a wrapper and has no spacers between connections. The old
  // UI skips the padded box when there are no messages, because the box would leave an empty gap.
  return (
    <>
      {isNewUi || messages.length === 0 ? (
        messages
      ) : (
        <Box p={2} gap={2}>
          {messages}
        </Box>
      )}
      {masterAccounts.map((masterAccount) => (
        <Fragment key={masterAccount.id}>
          <MasterAccount
            masterAccount={masterAccount}
            onLoading={onLoading}
            refetch={refetch}
            hasPlaidAppleCardAccount={viewer.hasPlaidAppleCardAccount}
            isApplePlaidIntegrationCohort={
              viewer.applePlaidIntegrationCohort.slug === 'apple-plaid-integration_on'
            }
            isNewLinkedAccountsUiMarch2026={isNewUi}
          />
          {!isNewUi && <Box height={12} />}
        </Fragment>
      ))}
    </>
  );
}
