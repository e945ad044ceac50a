/*
 * Holds the views of the insight teaser: a loading view, the teaser with the user's own counts,
 * and a variant with typical counts for when there is no data. The two teaser views share one page
 * frame with the same two footer buttons, and each passes its actions through to that frame. None
 * of the views fetches data; cards, cohort and callbacks come in as props. The only state is the
 * timer flag of the loading view.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  Box,
  Pictogram,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Spinner,
  type ColorName,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useTimeout } from '~/utilities/react/useTimeout';
import {
  CountCard,
  InsightCard,
  InsightCardRedesignExperiment,
  type Insight,
} from './insightCards';
import { TeaserIllustration } from './TeaserIllustration';

const SUBTLE = 'qz-color-surface-subtle';

interface Actions {
  handleContinue: () => void;
  handleLinkAdditionalAccount: () => void;
}

/**
 * Uses one colour for the scroll area, the footer and the background of the first button, so that
 * no seam shows between them. The remaining props are collected in `actions`, which lets callers
 * spread their handlers without naming them.
 */
const Page = ({
  color,
  children,
  ...actions
}: Actions & { color: ColorName; children: ReactNode }) => (
  <ScrollBoxWithFooter_Deprecated
    color={color}
    footerColor={color}
    footer={
      <>
        <OnboardingFooterButton
          variant="secondary"
          background={color}
          label="Link Additional Accounts"
          onPress={actions.handleLinkAdditionalAccount}
        />
        <OnboardingFooterButton
          mt={-1.5}
          background="transparent"
          label="Continue"
          onPress={actions.handleContinue}
        />
      </>
    }
  >
    {children}
  </ScrollBoxWithFooter_Deprecated>
);

/**
 * Starts with a spinner and swaps it for a "Continue" button after 3 seconds, so a slow request
 * can't hold the user here.
 */
export function TeaserLoadingScreen({ handleSkip }: { handleSkip: () => void }) {
  const [isSlow, setIsSlow] = useState(false);
  useTimeout(() => setIsSlow(true), 3000);
  // The spinner is centred, but the button needs `stretch` to take the full width.
  return (
    <Box flex={1} justifyContent="center" alignItems={isSlow ? 'stretch' : 'center'}>
      {isSlow ? (
        <OnboardingFooterButton label="Continue" onPress={handleSkip} />
      ) : (
        <Spinner size="large" />
      )}
    </Box>
  );
}

/**
 * The keys are the cohorts that get the redesign. The props type below is derived from them, so a
 * new cohort starts with a title here.
 */
const REDESIGN_TITLES = {
  unlock: 'Unlock important insights, here are a few we’ve found',
  'we-can-help': 'Looks like we can help, we’ve found...',
};

interface UIProps extends Actions {
  insightCards: Insight[];
  onboardingTeaserRedesignExperimentCohort: keyof typeof REDESIGN_TITLES | 'off';
}

/**
 * The cohort picks the whole layout: `off` shows the older cards on the default surface, and any
 * other cohort shows the illustration and the count cards on the subtle surface.
 */
export function OnboardingInsightTeaserUI({
  insightCards,
  onboardingTeaserRedesignExperimentCohort: cohort,
  ...actions
}: UIProps) {
  // This early return also narrows the type of `cohort`, which the title lookup further down
  // needs, because `REDESIGN_TITLES` has no `off` entry.
  if (cohort === 'off') {
    return (
      <Page color="qz-color-surface-default" {...actions}>
        <Box ph={3} pt={10} pb={2} gap={2}>
          <ScreenTitle
            title="Unlock important insights"
            description="Complete your sign-up and view all your subscriptions and bills in one place."
          />
          {insightCards.map((card) => (
            <InsightCard key={card.type} {...card} />
          ))}
        </Box>
      </Page>
    );
  }
  return (
    <Page color={SUBTLE} {...actions}>
      <TeaserIllustration />
      <Box p={3} gap={2}>
        <ScreenTitle title={REDESIGN_TITLES[cohort]} />
        {insightCards.map((card) => (
          <InsightCardRedesignExperiment key={card.type} {...card} />
        ))}
      </Box>
    </Page>
  );
}

/**
 * Fixed sample numbers, not the user's data. The titles double as React keys, so they must stay
 * unique.
 */
const TYPICAL = [
  { count: 15, title: 'Active subscriptions', line: 'Track your subscriptions in the app' },
  { count: 3, title: 'Cancellable subscriptions', line: 'Cancel subscriptions with a few taps' },
  {
    count: 2,
    title: 'Negotiable bills',
    line: 'Let us lower your bills – we have a 90% success rate',
  },
];

/**
 * Shows the sample cards under "Most people have...", a title that keeps them from reading as the
 * user's own results.
 */
export function OnboardingNoDataTeaserScreen(actions: Actions) {
  // The empty dependency list ties this to mounting, so a re-render does not record the screen as
  // shown again.
  useEffect(() => dismiss('noDataTeaserScreenShown'), []);
  return (
    <Page color={SUBTLE} {...actions}>
      <Box ph={3} pt={8} pb={2} gap={2}>
        <Pictogram name="closerLook" size={100} />
        <ScreenTitle title="Most people have..." />
        {TYPICAL.map((card) => (
          <CountCard key={card.title} {...card} />
        ))}
      </Box>
    </Page>
  );
}
