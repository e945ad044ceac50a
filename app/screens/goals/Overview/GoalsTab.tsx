/*
 * Decides what the goals tab shows: the overview for users with at least one goal that is set up,
 * and the feature introduction for everyone else. `GoalsTab` records the start of the funnel and
 * provides the screen wrapper, and `Face` loads the goals and makes the choice. Both faces lead to
 * goal creation, each with its own entry point for tracking.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { CVStatusBar, SettingsDrawerButton_Deprecated } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { isSetupFinancialGoal } from '~/models/goals/goalKinds';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import {
  navigateToCreateNewGoal,
  openDepositModal,
} from '~/navigation/helpers/goals/goalNavigation';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { FinancialGoalsTabDocument } from './FinancialGoalsTab.generated';
import { GoalOverview } from './GoalOverview';
import { GoalsFeatureActivation } from './GoalsFeatureActivation';

function Face({ entryPoint }: { entryPoint: string }) {
  const [{ data }] = useQuery({ query: FinancialGoalsTabDocument, isEssential: true });
  if (!data) return <PageLoader />;

  // A missing viewer or feature counts as having no goals. The overview needs no `onZeroGoals`
  // here, since an empty list makes this condition false and brings back the introduction.
  if (data.viewer?.financialGoalFeature?.goals.some(isSetupFinancialGoal)) {
    return (
      <GoalOverview
        headerLeft={<SettingsDrawerButton_Deprecated />}
        navigateToCreateNewGoal={() => void navigateToCreateNewGoal('GoalOverview')}
        navigateToGoalDeposit={openDepositModal}
      />
    );
  }
  return (
    <>
      <CVStatusBar color="qz-color-surface-default" />
      <GoalsFeatureActivation
        headerLeft={<SettingsDrawerButton_Deprecated color="qz-color-icon-default" />}
        onContinue={(screen) => {
          // `screen` names the step that was visible when the user pressed the button.
          trackEvent('Goals Feature Activation Continue', { screen });
          void navigateToCreateNewGoal(entryPoint);
        }}
      />
    </>
  );
}

export function GoalsTab({ route }: ScreenProps<Route.Home_Goals>) {
  // The empty dependency list ties this to mounting, so switching back to a tab that is still
  // mounted does not record another start. The entry point is fixed here, and the route's own
  // value goes to goal creation instead.
  useEffect(() => trackFunnelStart({ entryPoint: 'GoalsTab', feature: 'FinancialGoals' }), []);
  return (
    <ScreenWrapper_Deprecated type="full" route={Route.Home_Goals} statusBarColor="transparent">
      <Face entryPoint={route.params?.entryPoint ?? 'GoalsTab'} />
    </ScreenWrapper_Deprecated>
  );
}
