import { Text } from '~/component-library';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import type { UseConnectAccount_MasterAccountFragment } from '~/components/linking/UseConnectAccount.generated';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

interface Props {
  masterAccount: UseConnectAccount_MasterAccountFragment;
}

/** The lines of a text: why the bank's data has stopped, and how to put its accounts away. */
export function UnsupportedInstitutionInfo({ masterAccount }: Props) {
  const messaging = useMasterAccountMessaging({
    masterAccount: {
      ...masterAccount,
      // The connection itself may be fine while its bank delivers no more.
      status: masterAccount.status === 'ok' ? 'unsupported' : masterAccount.status,
      // Who asks wants to know, also after putting the notice away.
      error_dismissed_at: null,
    },
    numberOfAccounts: 0,
  });
  return (
    <>
      {messaging?.message}
      {'\n'}
      {'You can hide your account from the dashboard by toggling it off in '}
      <Text.ParagraphLarge
        accessibilityRole="link"
        onPress={() => void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts)}
      >
        <Text.WithLinkInline>settings</Text.WithLinkInline>
      </Text.ParagraphLarge>
      .
    </>
  );
}
