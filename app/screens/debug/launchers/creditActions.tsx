/*
 * Supplies debug controls for the credit score: switches for the prefill and mock data flags, and
 * buttons that open the migration, clear the credit state, show all offers or load sample events.
 * The switches keep no state of their own, as they read their position from the credit score state
 * and change it through the toggle actions. Showing all offers and loading events are confirmed by
 * a toast, whereas clearing shows an alert and restarts the app.
 */
import { ContentRowSelectable, Toast } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { restartApp } from '~/startup/restartApp';
import { clearCreditData } from '~/state/credit/clearCreditData';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import {
  setCreditRecentEvents,
  toggleAutoFillCreditScoreOnboarding,
  toggleAutoFillMockCreditScoreData,
  toggleInjectMockPaymentHistoryAccounts,
} from '~/state/slices/reports/creditActions';
import { setShowAllOffersInCreditScore } from '~/state/slices/session/setShowAllOffersInCreditScore';
import { dispatch } from '~/state/store/dispatch';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { MOCK_CREDIT_EVENTS } from './MOCK_CREDIT_EVENTS';

/**
 * Each entry holds a label, a field of the credit score state and the action for that field. Field
 * and action must belong together, because the switch displays the one and calls the other. The
 * const assertion keeps the field names literal, so that they can index the state in a
 * type-checked way.
 */
const SWITCHES = [
  [
    'Prefill VLR Credit Identity',
    'autoFillCreditScoreOnboarding',
    toggleAutoFillCreditScoreOnboarding,
  ],
  [
    'Mock VLR Credit Score History',
    'autoFillMockCreditScoreData',
    toggleAutoFillMockCreditScoreData,
  ],
  [
    'Inject Mock Payment History Accounts',
    'injectMockPaymentHistoryAccounts',
    toggleInjectMockPaymentHistoryAccounts,
  ],
] as const;

export function ToggleVLRCreditIdentityHistory() {
  const flags = useCreditScoreState();
  // The result is a plain array, so each row needs a key, and the flag names are distinct. The
  // toggles are called without the switch's new position.
  return SWITCHES.map(([text, flag, toggle]) => (
    <ContentRowSelectable
      key={flag}
      border
      input="switch"
      label={{ text, numberOfLines: 2 }}
      formProps={{ selected: flags[flag], onToggle: () => toggle() }}
    />
  ));
}

const succeed = (description: string) =>
  Toast.show({ variant: 'success', icon: false, title: 'Success!', description });

/**
 * Both migration buttons open the same modal, because it checks itself whether the user is locked
 * out of their credit score.
 */
const openMigration = () => void openModal(Route.AppModal_ExperianVelmorCreditMigration);

/**
 * The data is cleared before the restart is requested. The alert is not awaited, so the restart
 * does not depend on the user closing it.
 */
function clearCreditState(): void {
  clearCreditData();
  void showAlert({ title: 'Done', message: 'Credit Score State has been cleared restarting' });
  void restartApp();
}

function showAllOffers(): void {
  setShowAllOffersInCreditScore();
  succeed('Bypassed credit score check for all offers in credit score screen');
}

const MockCreditEventsButton = () => (
  <DebugActionButton
    label="Load Mock Credit Events"
    onPress={() => {
      // Dispatches the same constant array on each press, so the ids stay the same however often
      // the button is used.
      dispatch(setCreditRecentEvents(MOCK_CREDIT_EVENTS));
      succeed('The store was populated with mock credit events');
    }}
  />
);

export const VLRCreditScoreFixtures = () => (
  <DebugActions>
    <DebugActionButton label="Enter Velmor Credit Migration" onPress={openMigration} />
    <DebugActionButton label="Enter Locked-Out Migration" onPress={openMigration} />
    <DebugActionButton label="Clear Credit Score State" onPress={clearCreditState} />
    <DebugActionButton label="Show All Offers in Credit Score Screen" onPress={showAllOffers} />
    <MockCreditEventsButton />
  </DebugActions>
);
