import { Text } from '~/component-library';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import type { UseConnectAccount_MasterAccountFragment } from '~/components/linking/UseConnectAccount.generated';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

interface Props {
  masterAccount: UseConnectAccount_MasterAccountFragment;
}

/**
 * Explains why the bank no longer delivers data, and how to hide its accounts. Render it inside a
 * text.
 */
export function UnsupportedInstitutionInfo({ masterAccount }: Props) {
  const messaging = useMasterAccountMessaging({
    masterAccount: {
      ...masterAccount,
      // The connection may still be `ok` although the app no longer supports the bank.
      status: masterAccount.status === 'ok' ? 'unsupported' : masterAccount.status,
      // Shows the explanation even if the user has dismissed the warning, because they have asked
      // for it.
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
