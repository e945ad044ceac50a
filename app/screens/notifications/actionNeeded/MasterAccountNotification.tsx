/*
 * Shows one bank connection as a feed item with its label, message and logo. The options hook is
 * called once here and its result is spread into both buttons, so that they share one `isLoading`
 * and a running fix also disables “Dismiss”. Without messaging, the title and the message fall
 * back to empty texts.
 */
import { InstitutionLogo } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { LOGO_SIZE, NotificationsFeedItem } from '../NotificationsFeedItem';
import { MasterAccountNotification_MasterAccountFragmentDoc as Fragment } from './ActionNeeded.generated';
import { DismissConnectionButton, FixConnectionButton } from './ConnectionButtons';
import { useMasterAccountNotificationOptions } from './useMasterAccountNotificationOptions';

export function MasterAccountNotification(props: { masterAccount: FragmentType<typeof Fragment> }) {
  const masterAccount = getFragment(Fragment, props.masterAccount);
  const options = useMasterAccountNotificationOptions(masterAccount);
  return (
    <NotificationsFeedItem
      title={options.messaging?.label ?? ''}
      message={options.messaging?.message ?? ''}
      logo={<InstitutionLogo institution={masterAccount.institution} size={LOGO_SIZE} />}
      action={
        <>
          <FixConnectionButton {...options} />
          <DismissConnectionButton {...options} />
        </>
      }
    />
  );
}
