/*
 * Moves a user's credit score enrolment through a landing page, a terms sheet in a separate modal,
 * and a success page. A user who is locked out starts on the lockout page instead. The migration
 * runs only after the terms sheet calls `onContinue`, and while it runs, a loader covers the
 * navigator and the system's back action is blocked.
 */
import { useState } from 'react';
import {
  AppModalCloseButton_Deprecated,
  Box,
  HeaderArrow,
  ScreenLoader,
} from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { LandingScreen } from '~/screens/credit/enroll/migration/LandingScreen';
import { useMigration } from '~/screens/credit/enroll/migration/useMigration';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen, type InModal } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const frame = { statusBarColor: 'transparent' } as const;

/**
 * Switches the home screen to the credit report while the modal is still open, so the report is
 * already in place when the modal closes.
 */
async function onContinueFromSuccessScreen({ closeModal }: InModal): Promise<void> {
  await jumpToHomeScreen(Route.Home_CreditReport);
  await closeModal();
}

const Lockout = fullScreen(Route.ExperianVelmorCreditMigration_LockoutScreen, {
  frame,
  props: () => ({}),
});

/**
 * The migration is over by now, so Android's back button must not lead back to the landing page.
 */
const Success = fullScreen(Route.ExperianVelmorCreditMigration_SuccessScreen, {
  frame: { ...frame, disableAndroidBackButton: true },
  props: (screen) => ({ onContinue: () => void onContinueFromSuccessScreen(screen) }),
});

const WITH_CLOSE = {
  headerRight: () => (
    <AppModalCloseButton_Deprecated
      routeName={Route.AppModal_ExperianVelmorCreditMigration}
      returnHomeOnClose={false}
    />
  ),
};

export function ExperianVelmorCreditMigrationNavigator() {
  const header = useBareHeader();
  const closeModal = useCloseModal();
  // Keeps the value from the first render. A change to the lockout state while the modal is open
  // therefore doesn't change the starting page.
  const [isLockedOut] = useState(useCreditScoreState().isLockedOut);
  const { loading, migrate } = useMigration();
  // Without this, the user could leave the modal in the middle of a migration. The block ends as
  // soon as `loading` is false.
  useBlockSystemBack(loading);

  // Takes the navigation object first and returns the callback for the terms sheet. The sheet
  // opens as a modal of its own, so the callback has to carry this stack's navigation with it to
  // reach the success page.
  const onContinueFromTOSSheet = (navigation: AppNavigation) => () =>
    void migrate(() => navigation.navigate(Route.ExperianVelmorCreditMigration_SuccessScreen));
  const onContinueFromLandingScreen = (navigation: AppNavigation) =>
    void openModal(Route.AppModal_CreditScoreEnrollFicoTos, {
      onContinue: onContinueFromTOSSheet(navigation),
    });

  // The landing page is rendered by a function inside the navigator, because its handler needs
  // `migrate` from this component. The other two pages need nothing from here, so they are defined
  // outside.
  return (
    <Box flex={1}>
      <Navigator
        initialRouteName={
          isLockedOut
            ? Route.ExperianVelmorCreditMigration_LockoutScreen
            : Route.ExperianVelmorCreditMigration_LandingScreen
        }
        screenOptions={{
          ...header,
          gestureEnabled: false,
          // Closes the whole modal instead of going back one page.
          headerLeft: () => <HeaderArrow onPress={() => void closeModal()} />,
        }}
      >
        <Screen name={Route.ExperianVelmorCreditMigration_LandingScreen}>
          {({ navigation }) => (
            <ScreenWrapper_Deprecated
              type="full"
              route={Route.ExperianVelmorCreditMigration_LandingScreen}
              {...frame}
            >
              <LandingScreen onContinue={() => onContinueFromLandingScreen(navigation)} />
            </ScreenWrapper_Deprecated>
          )}
        </Screen>
        <Screen name={Route.ExperianVelmorCreditMigration_LockoutScreen} component={Lockout} />
        <Screen
          name={Route.ExperianVelmorCreditMigration_SuccessScreen}
          component={Success}
          options={WITH_CLOSE}
        />
      </Navigator>
      <ScreenLoader loading={loading} />
    </Box>
  );
}
