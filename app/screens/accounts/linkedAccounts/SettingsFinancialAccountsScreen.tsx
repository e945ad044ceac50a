/*
 * Loads the viewer's connections, wraps the list in the old or the new layout, and shows a loader
 * whenever there is nothing current to act on. A bank linked from the layout appears through
 * `refetch`, as nothing is added to the list locally. The list gets the same `refetch` and reports
 * running actions through `onLoading`.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ScreenLoader } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useQuery } from '~/graphql/useQuery';
import { isNewLinkedAccountsUi } from './isNewLinkedAccountsUi';
import { LinkedAccountsLayout } from './LinkedAccountsLayout';
import { LinkedAccountsLayoutOld } from './LinkedAccountsLayoutOld';
import { MasterAccountList } from './list/MasterAccountList';
import { SettingsFinancialAccountsScreenDocument } from './SettingsFinancialAccountsScreen.generated';

/** Shows all connections to banks. Those that require the user’s attention come first. */
export function SettingsFinancialAccountsScreen() {
  const [{ data, fetching }, refetch] = useQuery({
    query: SettingsFinancialAccountsScreenDocument,
    variables: {},
    // Always asks the service, because a connection can break while the screen is closed.
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const [isActionRunning, setIsActionRunning] = useState(false);
  const { connectNewMasterAccount } = useConnectAccount();

  // The loader replaces the layout and the whole list, which therefore unmount during an action. A
  // caller of `onLoading(true)` must report false later, after a failure too, or the loader stays.
  if (!data?.viewer || fetching || isActionRunning) return <ScreenLoader loading />;

  const linkInstitution = (): void => {
    trackEvent('Link Institution Clicked', { location: 'Linked Accounts' });
    void connectNewMasterAccount({
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      // The wrapper keeps arguments of `onSuccess`, if there are any, from reaching `refetch`.
      onSuccess: () => refetch(),
    });
  };
  const Layout = isNewLinkedAccountsUi(data.viewer)
    ? LinkedAccountsLayout
    : LinkedAccountsLayoutOld;
  return (
    <Layout onLinkInstitution={linkInstitution}>
      <MasterAccountList viewer={data.viewer} refetch={refetch} onLoading={setIsActionRunning} />
    </Layout>
  );
}
