/*
 * Renders the debug buttons that set something off on demand: a sandbox sync, the onboarding, a
 * toast, a modal that closes and reopens, error screens and crashes. Most of the work sits in
 * plain functions outside the component, which connects them to buttons and runs the sync and the
 * reopening through useBusy. The error screens are different, as the component only reports the
 * chosen type to its parent.
 */
import { StackActions } from '@react-navigation/native';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { debugSyncCoreproTransactions } from '~/mutations/debug/debugSyncCoreproTransactions';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { useBusy } from '~/utilities/react/useBusy';
import { sleep } from '~/utilities/timing/sleep';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import * as crash from './crashTriggers';
import { describeSandboxSync } from './describeSandboxSync';
import type { ErrorType } from './ErrorThrower';

/**
 * The first item of each pair must be an ErrorType, because it is passed to onThrow. It also
 * serves as the React key, so it may appear only once.
 */
const ERROR_SCREENS = [
  ['client', 'Show Client Error Screen'],
  ['network', 'Show Network Error Screen'],
  ['firewall', 'Show Firewall Error Screen'],
  ['graphql', 'Show GraphQL Error Screen'],
] as const;

async function syncSandbox(): Promise<void> {
  try {
    const { data } = await debugSyncCoreproTransactions();
    // The response may come without data, in which case the description is built from undefined.
    Toast.show(describeSandboxSync(data?.debugSyncCoreproTransactions));
  } catch (error) {
    // Errors end here, so the promise given to the busy runner does not reject because of a failed
    // sync.
    handleMutationError(error);
  }
}

/**
 * Unlike openOnboardingScreen, this neither leaves the debug menu nor navigates to a particular
 * onboarding screen. It enters onboarding first, then takes the home stack back to its main
 * screen, and closes the settings drawer last.
 */
async function runOnboarding(): Promise<void> {
  enterOnboarding({
    hasMasterAccountsLinked: false,
    needToEnablePushNotifications: false,
    requireAttributionSurvey: false,
    goalsOn: false,
    requireActivateVelmorMoney: false,
    devOnlySkipOnboardingScreens: true,
    reason: 'DEBUG_extended_onboarding',
  });
  // Returns to the home screen, but keeps the debug menu above it open. The usual navigation
  // functions would close the menu, too.
  const homeStack = await getRefValue('homeStack');
  // The target makes the home stack itself handle the action, not whichever navigator has the
  // focus. If there is no home stack, this step is skipped and the drawer is still closed.
  homeStack?.dispatch({
    ...StackActions.popTo(Route.HomeStack_Main),
    target: homeStack.getState().key,
  });
  await closeSettingsDrawer();
}

function showTestToast(): void {
  trackEvent('Secret Admin Screen Test');
  Toast.show({
    variant: 'success',
    title: 'Test Success Title',
    description:
      'Test Success Toast with a longer description to see how it wraps in the toast UI component.',
    action: { actionType: 'button', button: { label: 'Go here', onPress: () => undefined } },
  });
}

/**
 * Awaits each step, so that the second opening is requested only after the closing has finished.
 */
async function reopenModal(): Promise<void> {
  await openModal(Route.AppModal_Arbor, {});
  // Leaves the modal on screen for one second before it is closed.
  await sleep(1000);
  await closeAppModal(Route.AppModal_Arbor);
  await openModal(Route.AppModal_Arbor, {});
}

/**
 * Shows the app's error screens through `onThrow`. An error thrown in this component would replace
 * only its section of the debug menu.
 */
export function TestTriggerActions({ onThrow }: { onThrow: (errorType: ErrorType) => void }) {
  // The sync and the reopening each have their own busy state, so one does not count as the other.
  // Only the sync displays it, as a loading button.
  const [isSyncing, runSync] = useBusy();
  const [, runReopen] = useBusy();
  return (
    <DebugActions>
      <DebugActionButton
        label="Sync Helix Sandbox Transactions"
        isLoading={isSyncing}
        onPress={() => void runSync(syncSandbox)}
      />
      <DebugActionButton label="Run Extended Onboarding" onPress={() => void runOnboarding()} />
      <DebugActionButton label="Show Test Toast" onPress={showTestToast} />
      <DebugActionButton
        label="Close and Reopen a Modal"
        onPress={() => void runReopen(reopenModal)}
      />
      {ERROR_SCREENS.map(([errorType, label]) => (
        <DebugActionButton key={errorType} label={label} onPress={() => onThrow(errorType)} />
      ))}
      <DebugActionButton label="Capture Message" onPress={crash.captureMessage} />
      <DebugActionButton label="Capture Exception" onPress={crash.captureException} />
      <DebugActionButton label="Reject Unhandled Promise" onPress={crash.rejectUnhandled} />
      <DebugActionButton
        label="Throw Uncaught Error"
        variant="warning"
        onPress={crash.throwUncaughtError}
      />
      <DebugActionButton
        label="Trigger Native Crash"
        variant="warning"
        onPress={crash.crashNatively}
      />
    </DebugActions>
  );
}
