/*
 * Lists the visits to the debug menu and to the debug screens that have entries of their own.
 * `section` builds the visits to the menu's sections, and the other entries are written out. All
 * of them use the same admin user, and some also set up the device or pass parameters.
 */
import type { Step } from '../Stop.ts';
import { nothing, open, press, see, type Tour } from '../steps.ts';

const user = 'admin@example.com';

/**
 * The label is both the visit's name and the text to press, so it has to match the menu exactly.
 * Further steps run after that press: for `Financial Education`, the visit opens the menu, presses
 * the label, presses `Viewed Items` and waits for `Viewport Views`.
 */
const section = (label: string, ...steps: Step[]) => ({
  user,
  name: label,
  steps: [open('AppModal_Debug'), press(label), ...steps],
});

/**
 * The `Versions` visit spreads the result of `section` and adds `device`, since `section` itself
 * takes only steps.
 */
export const tour: Tour = {
  AppModal_Debug: [
    { user },
    section('Credit Score', see('Reset Experian Enrollment')),
    section('Environment Variables', see('SENTRY_DSN')),
    section('Financial Education', press('Viewed Items'), see('Viewport Views')),
    section('Fixtures', see('tax_refund')),
    section('Local State', press(/^fontScale/), see('Reset to initial state')),
    section('Onboarding & Journey', press('User Journey'), see('Reset Journey Dismissibles')),
    section('Push Notifications', see('Reset lastSeenEnablePushNotificationModal')),
    section('Read-Only Values', see('pixelRatio')),
    section('Test Triggers', see('Trigger Native Crash')),
    {
      ...section('Versions', press(/^Over-the-air Updates/), see('Restart to install update')),
      device: { updates: { published: { kind: 'new', id: '7f3a9c1e-52b8-4d07', group: 'c41d' } } },
    },
  ],
  AppModal_JoinCohortForTesting: { user, device: { buildVariables: { ENVIRONMENT: 'staging' } } },
  AppModal_FinEdOverrideUserContentSet_Debug: {
    user,
    params: { currContentSet: 'finEd_debt-quiz,finEd_consolidation', refetch: nothing },
  },
  AppModal_FinEdResetViewedContent_Debug: { user, params: { refetch: nothing } },
  AppModal_FinEdResetStaleContent_Debug: { user },
  AppModal_FinEdIncrementViewportViews_Debug: { user },
  AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard: { user },
  AppModal_Budget_SavingsTargetTile_Debug: { user },
  AppModal_Budget_PastMonthSavingsTile_Debug: { user },
  AppModal_FinancialImprovementSurvey_DebugCard: {
    user,
    steps: [
      open('AppModal_FinancialImprovementSurvey_DebugCard'),
      see('Help Us Improve Velmor Money'),
    ],
  },
  AppModal_Carousel_Debug: { user },
  AppModal_VgsInputExample_Debug: { user },
};
