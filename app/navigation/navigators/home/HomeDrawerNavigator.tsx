import {
  createDrawerNavigator,
  useDrawerProgress,
  useDrawerStatus,
} from '@react-navigation/drawer';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { requestUpdateFocus, useInertRef } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { SystemBack } from '~/navigation/frames/SystemBack';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { onDemand } from '~/utilities/react/onDemand';
import { useIsIdle } from '~/utilities/react/useIsIdle';
import { HomeOrOnboardingNavigator } from './HomeOrOnboardingNavigator';
import { WhenIdle } from './WhenIdle';

const { Navigator, Screen } = createDrawerNavigator();

const SettingsDrawer = onDemand(
  async () => (await import('~/screens/settings/drawer/SettingsDrawer')).SettingsDrawer,
);

const DrawerSwipe = onDemand(async () => (await import('./DrawerSwipe')).DrawerSwipe);

const WIDTH = 306;

type FocusTarget = 'settingsDrawerButton' | 'settingsDrawerView' | 'none';

function focusTarget(progress: number): FocusTarget {
  'worklet';
  if (progress < 0.2) return 'settingsDrawerButton';
  return progress > 0.8 ? 'settingsDrawerView' : 'none';
}

const focusOn = (viewRefName: 'settingsDrawerButton' | 'settingsDrawerView'): void =>
  requestUpdateFocus({ viewRefName });

/**
 * Moves the screen reader's focus into the drawer when it opens, and back to the settings button
 * when it closes.
 */
function UpdateFocusOnDrawerOpenOrClose() {
  const progress = useDrawerProgress();
  useAnimatedReaction(
    () => focusTarget(progress.get()),
    (target, previous) => {
      if (previous !== null && target !== previous && target !== 'none') {
        scheduleOnRN(focusOn, target);
      }
    },
  );
  return null;
}

interface ScopeProps {
  isInDrawer?: boolean;
  children: ReactNode;
}

/**
 * Keeps keyboard focus in the visible part: in the drawer while it is open, otherwise on the page.
 */
function KeyboardScope({ isInDrawer = false, children }: ScopeProps) {
  const isOpen = useDrawerStatus() === 'open';
  return (
    <View ref={useInertRef(isOpen !== isInDrawer)} style={styles.scope}>
      {children}
    </View>
  );
}

const SwipeableDrawer = (actions: { onOpen: () => void; onClose: () => void }) => (
  <DrawerSwipe width={WIDTH} isOpen={useDrawerStatus() === 'open'} {...actions} />
);

/**
 * Closes the open drawer when the user presses Android's back button. Without this component, the
 * page behind the drawer could receive the press instead.
 */
const ClosedBySystemBack = ({ onClose }: { onClose: () => void }) =>
  useDrawerStatus() === 'open' && <SystemBack onPress={onClose}>{null}</SystemBack>;

export function HomeDrawerNavigator({ navigation }: ScreenProps) {
  useNavigationPropSyncedToGlobalRef('homeStack', navigation);
  // Keeps the drawer library's default width during the first layout, because any other width would
  // leave a gap next to the page.
  const isLaidOut = useIsIdle();

  return (
    <Navigator
      screenOptions={{
        drawerType: 'slide',
        headerShown: false,
        drawerStyle: isLaidOut ? { width: WIDTH } : undefined,
      }}
      drawerContent={({ navigation: drawer }) => (
        <KeyboardScope isInDrawer>
          <UpdateFocusOnDrawerOpenOrClose />
          <ClosedBySystemBack onClose={() => drawer.closeDrawer()} />
          <WhenIdle>
            {/* The drawer's code loads in the background. If that fails, the page must stay
                visible. */}
            <ErrorBoundary>
              <SettingsDrawer />
              <SwipeableDrawer
                onOpen={() => drawer.openDrawer()}
                onClose={() => drawer.closeDrawer()}
              />
            </ErrorBoundary>
          </WhenIdle>
        </KeyboardScope>
      )}
    >
      <Screen
        name={Route.HomeDrawer_Main}
        component={HomeOrOnboardingNavigator}
        layout={({ children }) => <KeyboardScope>{children}</KeyboardScope>}
      />
    </Navigator>
  );
}

const styles = StyleSheet.create({ scope: { flex: 1 } });
