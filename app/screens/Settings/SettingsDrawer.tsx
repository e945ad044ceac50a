/*
 * Draws the settings drawer: a greeting, a row that leads to the linked accounts and a logout
 * button. The greeting comes from a query that waits for a session, and the drawer's native view
 * is stored in a shared navigation ref for code elsewhere.
 */
import type { HostInstance } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getNames } from '~/analytics/getNames';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ContentRow, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { useLogout } from '~/sso/useLogout';
import { useRedux } from '~/state/store/useRedux';
import { SettingsDrawerDataDocument } from './SettingsDrawerData.generated';

/**
 * React calls this with null when the view goes away, and that call is ignored, so the ref keeps
 * the last view. Standing outside the component, the function keeps its identity and isn't called
 * anew on each render.
 */
const keepRef = (view: HostInstance | null): void => {
  if (view) navigationRefs.settingsDrawerView.current = view;
};

/**
 * Closing and navigating are both started without waiting for either to finish.
 */
function openLinkedAccounts(): void {
  trackEvent('Settings Button Clicked', { name: 'Linked Accounts' });
  void closeSettingsDrawer();
  void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
}

export function SettingsDrawer() {
  const { onPressLogout } = useLogout();
  const hasSession = useRedux((state) => Boolean(state.session.sessionId));
  // The query is paused without a session id, and errors are suppressed, since the name is a
  // nicety here.
  const [{ data }] = useQuery({
    query: SettingsDrawerDataDocument,
    pause: !hasSession,
    suppressError: true,
  });
  // Until a name is there, and whenever the query brings none, the header falls back to
  // "Settings".
  const name = data?.viewer?.name;
  return (
    <Box ref={keepRef} flex={1} backgroundColor="qz-color-surface-default">
      <SafeAreaView style={{ flex: 1 }}>
        <Box flex={1} p={2} gap={2}>
          <Text.LabelRegular accessibilityRole="header">
            {name ? `Hi ${getNames(name).firstName}` : 'Settings'}
          </Text.LabelRegular>
          <Box
            b={1}
            borderColor="qz-color-border-default"
            borderRadius="qz-dimension-border-radius-medium"
            overflow="hidden"
          >
            <ContentRow
              icon={{ name: 'accountBalance', containerColor: 'qz-color-fill-iconContainer' }}
              label="Linked Accounts"
              accessibilityHint="Press to navigate to Linked Accounts"
              indicator="chevronRight"
              onPress={openLinkedAccounts}
            />
          </Box>
        </Box>
        <Box p={2} alignItems="flex-start">
          <Button variant="secondary" size="medium" label="Log Out" onPress={onPressLogout} />
        </Box>
      </SafeAreaView>
    </Box>
  );
}
