/*
 * Builds the debug menu: a scrollable list of expandable sections in alphabetical order.
 * `getSections` maps each label to its content, `DebugSection` delays and isolates that content,
 * and `Alphabetize` orders the finished boxes. The one piece of state is the chosen error type,
 * which travels from the test triggers up to the screen and down into `ErrorThrower`. The whole
 * screen is wrapped in `forDebugUsers`, which its test expects to shut out normal users.
 */
import { useState, type ReactElement, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, ScrollBox } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { Alphabetize } from './blocks/Alphabetize';
import { DebugSection } from './blocks/DebugSection';
import { forDebugUsers } from './blocks/forDebugUsers';
import { AgentActions } from './launchers/AgentActions';
import { ToggleVLRCreditIdentityHistory, VLRCreditScoreFixtures } from './launchers/creditActions';
import { GoalLaunchers } from './launchers/GoalLaunchers';
import { OnboardingActions } from './launchers/OnboardingActions';
import {
  BudgetsActions,
  ExampleActions,
  FinancialImprovementSurveyActions,
  PartnershipActions,
  VelmorLoansActions,
  WatchListActions,
} from './launchers/shortcuts';
import { UserJourney } from './launchers/UserJourney';
import { ErrorThrower, type ErrorType } from './server/ErrorThrower';
import { FinEdActions } from './server/finEd/FinEdActions';
import { FixturesRow } from './server/FixturesRow';
import { ResetBudgetPlanButton, ResetExperianEnrollmentButton } from './server/resetButtons';
import { TestTriggerActions } from './server/TestTriggerActions';
import { ClearState } from './state/ClearState';
import { ContentCardActions } from './state/ContentCardActions';
import { EnvironmentActions } from './state/EnvironmentActions';
import { EnvironmentVariables } from './state/EnvironmentVariables';
import { LazyLocalStateSection } from './state/LazyLocalStateSection';
import { MediaQueries } from './state/MediaQueries';
import { PushNotification } from './state/PushNotification';
import { ReadOnlyValues } from './state/ReadOnlyValues';
import { SsoTokenActions } from './state/SsoTokenActions';
import { StartupPerformance } from './state/StartupPerformance';
import { WidgetsScreen } from './state/WidgetsScreen';
import { Versions } from './updates/Versions';

/**
 * The labels serve as headings, React keys and sort keys, so they must be unique. The order here
 * does not affect the menu: 'Environment & Cohorts' is listed first but shown after 'Agent' and
 * 'Budgets'. Building this record on every render only creates elements; a section's component
 * does not run until `DebugSection` mounts it. To add a section, add an entry here.
 */
const getSections = (onThrow: (errorType: ErrorType) => void): Record<string, ReactNode> => ({
  'Environment & Cohorts': <EnvironmentActions />,
  'SSO Tokens': <SsoTokenActions />,
  'Local State': <LazyLocalStateSection />,
  'Clear State': <ClearState />,
  'Push Notifications': <PushNotification />,
  Widgets: <WidgetsScreen />,
  'Content Cards': <ContentCardActions />,

  Fixtures: <FixturesRow />,
  'Test Triggers': <TestTriggerActions onThrow={onThrow} />,
  'Financial Education': <FinEdActions />,
  Budgets: (
    <>
      <BudgetsActions />
      <ResetBudgetPlanButton />
    </>
  ),
  'Credit Score': (
    <>
      <ToggleVLRCreditIdentityHistory />
      <VLRCreditScoreFixtures />
      <ResetExperianEnrollmentButton />
    </>
  ),

  Agent: <AgentActions />,
  Goals: <GoalLaunchers />,
  'Velmor Loans': <VelmorLoansActions />,
  Watchlist: <WatchListActions conversionScreen={Route.AppModal_Debug} />,
  'Financial Improvement Survey': <FinancialImprovementSurveyActions />,
  Partnerships: <PartnershipActions />,
  'Onboarding & Journey': (
    <>
      <OnboardingActions />
      <UserJourney />
    </>
  ),
  Examples: <ExampleActions />,

  'Startup Performance': <StartupPerformance />,
  'Media Queries': <MediaQueries />,
  Versions: <Versions />,
  'Environment Variables': <EnvironmentVariables />,
  'Read-Only Values': <ReadOnlyValues />,
});

/**
 * Receives the outer `Box` of a section and reads the label from the `DebugSection` inside it.
 * This relies on the box having exactly one child: with a second one, `children` would be an array
 * without `props`, and sorting would throw. Change this together with the markup below.
 */
const sortByLabel = (element: ReactElement<{ children?: unknown }>) =>
  (element.props.children as ReactElement<{ label: string }>).props.label;

export const DebugScreen = forDebugUsers(function DebugScreen() {
  // Undefined until a trigger picks an error. The state lives here, not in the section, because
  // `ErrorThrower` is rendered outside the sections: an error thrown while it renders is not
  // caught by a section's boundary, which would otherwise turn it into a 'Try again' banner.
  const [errorType, setErrorType] = useState<ErrorType>();
  // The bottom inset becomes a margin below the list, so the last section can be scrolled clear of
  // the system area at the screen's edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollBox flex={1} keyboardShouldPersistTaps="handled">
      <ErrorThrower errorType={errorType} />
      <Box p={2} gap={1} style={{ marginBottom: bottom }}>
        <Alphabetize by={sortByLabel}>
          {Object.entries(getSections(setErrorType)).map(([label, content]) => (
            <Box
              key={label}
              backgroundColor="qz-color-fill-default"
              borderRadius="qz-dimension-border-radius-medium"
              overflow="hidden"
            >
              <DebugSection label={label}>{content}</DebugSection>
            </Box>
          ))}
        </Alphabetize>
      </Box>
    </ScrollBox>
  );
});
