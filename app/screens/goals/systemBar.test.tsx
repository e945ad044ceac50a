/*
 * Checks that the main button of three full-page goal screens stays clear of the system bar at the
 * bottom. Each page is rendered with a fixed safe area, and the free room below its button is then
 * measured.
 */
import { screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Route } from '~/navigation/helpers/Route';
import { getRoomBelow } from '~/testing/getRoomBelow';
import { renderScreen } from '~/testing/renderScreen';
import { OpenGoalsNewIntro } from './Intros/intros';
import { GoalsFeatureActivation } from './Overview/GoalsFeatureActivation';
import { FirstMilestoneUnlocked } from './SavingsOnboarding/saving/FirstMilestoneUnlocked';
import { buildAutomatedSavingsState } from './SavingsOnboarding/setupState';

/**
 * Only the bottom inset is set, as the test measures nothing else.
 */
const INSETS = { top: 0, right: 0, bottom: 48, left: 0 };
const nothing = () => undefined;

/**
 * The automated savings state is spread last, so its fields win over those above if they share a
 * name.
 */
const currentState = {
  creationModeDetail: { creationMode: 'create', goalTemplate: { id: 3, name: 'Vacation' } },
  step: 9,
  ...buildAutomatedSavingsState(),
} as const;

test.each([
  ['Start Saving', <OpenGoalsNewIntro key="" onSkipPress={nothing} onStartSavingPress={nothing} />],
  ['Continue', <GoalsFeatureActivation key="" onContinue={nothing} />],
  [
    'Collect Milestone',
    <FirstMilestoneUnlocked
      key=""
      skipSave
      currentState={currentState}
      onComplete={nothing}
      onFailureToSave={nothing}
    />,
  ],
])('the button "%s" is above the system bar', async (name, page) => {
  await renderScreen(() => <SafeAreaInsetsContext value={INSETS}>{page}</SafeAreaInsetsContext>, {
    route: Route.AppModal_FinancialGoalsGoalSetup,
    api: { GoalFeatureActivation: { viewer: null } },
  });
  const button = await screen.findByRole('button', { name });
  // Exactly 48 is enough, while 47 would mean that the button reaches into the bar.
  expect(getRoomBelow(button)).toBeGreaterThanOrEqual(INSETS.bottom);
});
