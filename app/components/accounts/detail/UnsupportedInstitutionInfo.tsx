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
 * text component, because it returns plain strings.
 */
export function UnsupportedInstitutionInfo({ masterAccount }: Props) {
  const messaging = useMasterAccountMessaging({
    masterAccount: {
      ...masterAccount,
      // Treats an `ok` connection as unsupported, because its status may still be `ok` after the
      // app has stopped supporting the bank.
      status: masterAccount.status === 'ok' ? 'unsupported' : masterAccount.status,
      // Shows the message even if the user has dismissed it elsewhere, because they have now asked
      // for an explanation.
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
