/*
 * Renders two debug sections that jump straight to an onboarding screen. In the teaser section the
 * select writes the chosen scenario to the onboarding testing store, and the button below it only
 * opens the screen, so the two are linked through the store and not through the form. Both buttons
 * hand their route and flags to openOnboardingScreen, which enters onboarding and waits until the
 * screen can be reached.
 */
import type { ReactNode } from 'react';
import { Box, Input, Text, useForm } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import {
  setTeaserScreenTestCase,
  type TeaserScreenTestCase,
  useOnboardingTestingStore,
} from '~/state/stores/onboardingTesting/useOnboardingTestingStore';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { openOnboardingScreen } from './openOnboardingScreen';

/**
 * Apart from 'none', the values go into the store unchanged, so they have to be members of
 * TeaserScreenTestCase. The const assertion keeps them as literal types instead of widening them
 * to string.
 */
const SCENARIOS = [
  { value: 'none', label: 'None', description: 'Use your account subscriptions data' },
  {
    value: 'zero-subscriptions-groups',
    label: 'Zero Subscription Groups',
    description: 'An account with no subscriptions or bills',
  },
  {
    value: 'active-cancelable-subs-negotiable-bills',
    label: 'Active, Cancelable Subs & Negotiable Bills',
    description: 'The happy path, an account with subscriptions and bills',
  },
  {
    value: 'fallback-no-cancellable-has-negotiable-bills',
    label: 'No Cancellable Subs but has Negotiable Bills',
    description:
      'A fallback, an account with no cancellable subscriptions but has negotiable bills',
  },
  {
    value: 'fallback-no-cancellable-negotiable-has-any-bills',
    label: 'No Cancellable or Negotiable but has Any Bills',
    description:
      'A fallback, an account with no cancellable or negotiable bills but has some bills',
  },
] as const;

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box bb={1} borderColor="qz-color-border-default">
    <DebugActions>
      <Text.LabelSmall accessibilityRole="header">{title}</Text.LabelSmall>
      {children}
    </DebugActions>
  </Box>
);

function TeaserScreenActions() {
  // The store uses null for "no test case", but the select needs an option to show for it. Null is
  // therefore displayed as 'none' here and turned back into null when the choice changes.
  const stored = useOnboardingTestingStore((state) => state.teaserScreenTestCase);
  const { formProps } = useForm({
    inputs: {
      scenario: Input.Select.config<TeaserScreenTestCase | 'none'>({
        options: SCENARIOS,
        initialValue: stored ?? 'none',
        // Saves at once on every change: 'none' is stored as null, while
        // 'zero-subscriptions-groups' is stored as it stands.
        onChange: (value) => setTeaserScreenTestCase(value === 'none' ? null : value),
      }),
    },
    // There is nothing to submit, because onChange has already saved the choice.
    onSubmit: () => undefined,
  });
  // The teaser flag has to be passed explicitly, because openOnboardingScreen switches it off by
  // default and spreads the caller's flags over its defaults.
  return (
    <>
      <Input.Select
        label="Test Case Scenario"
        formProps={formProps.scenario}
        disableClearingOfField
      />
      <DebugActionButton
        label="Open Onboarding Insight Teaser Screen"
        onPress={() =>
          void openOnboardingScreen(Route.Onboarding_InsightTeaser, {
            showOnboardingInsightTeaser: true,
            hasMasterAccountsLinked: false,
            reason: 'DEBUG_insight_teaser',
          })
        }
      />
    </>
  );
}

const AccountSharingInviteActions = () => (
  <DebugActionButton
    label="Open Account Sharing Invite Screen"
    onPress={() =>
      void openOnboardingScreen(Route.Onboarding_AccountSharingInvite, {
        hasMasterAccountsLinked: true,
        devOnlySkipOnboardingScreens: true,
        reason: 'DEBUG_account_sharing_invite',
      })
    }
  />
);

export const OnboardingActions = () => (
  <>
    <Section title="Onboarding Teaser Screen">
      <TeaserScreenActions />
    </Section>
    <Section title="Account Sharing Invite">
      <AccountSharingInviteActions />
    </Section>
  </>
);
