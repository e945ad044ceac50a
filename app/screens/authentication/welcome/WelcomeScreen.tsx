/*
 * Connects the welcome page to analytics, experiments, login and navigation, while `WelcomeUI`
 * does the drawing. Rendering the screen also starts requests whose results are not used here.
 * Creating an account goes through an animated interstitial that leads to `onGetStarted`, whereas
 * logging in calls its handler directly.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { useMediaQueries } from '~/component-library';
import { useInterstitial } from '~/components/onboarding/interstitials/useInterstitial';
import { useClientExperiment } from '~/experiments/clientExperiments/useClientExperiment';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { useQuery } from '~/graphql/useQuery';
import { openAuthenticationModal } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import { ONBOARDING_GOALS_QUERY } from '~/components/onboarding/onboardingQueries';
import { useOfferDarkMode } from './useOfferDarkMode';
import { WelcomeUI } from './WelcomeUI';

/**
 * The returned slug is dropped on purpose. The hook is called just so that the cohort is requested
 * this early.
 */
function usePrewarm(): void {
  useDeviceCohortSlug('user-segments-onboarding');
}

/**
 * Loads the possible goals in advance, because a later screen asks the user to choose from them.
 */
function usePreload(): void {
  // The result is ignored, so the welcome page neither waits for the goals nor reacts if they fail
  // to load.
  useQuery({ query: ONBOARDING_GOALS_QUERY, variables: {} });
}

export function WelcomeScreen({ onGetStarted }: { onGetStarted: () => void }) {
  const { handleStartLogin } = useAuthUtils();
  const offerDarkMode = useOfferDarkMode();
  usePrewarm();
  usePreload();
  // In this placeholder experiment, all devices get `off`. It only shows whether reports about
  // experiments arrive.
  useClientExperiment('__never_slug__');
  // `onGetStarted` is handed to the interstitial instead of being called by the button, and
  // `getStarted` sets it off.
  const [getStarted] = useInterstitial({
    on: onGetStarted,
    rive: 'welcome-logo',
    style: { top: useMediaQueries().isSmallScreen ? '2.5%' : '3.5%' },
    transition: { in: 'fade', out: 'slide' },
    transitionSpeed: { in: 250 },
    proceed: 'during',
  });

  return (
    <WelcomeUI
      onPressCreateAccount={() => {
        trackEvent('Welcome Screen Press Get Started');
        // Comes before the interstitial starts, so a switch of color scheme is requested before
        // the user leaves this page.
        offerDarkMode();
        void getStarted();
      }}
      onPressLogIn={() => {
        trackEvent('Welcome Screen Login Button Clicked');
        // Users who log in get the same offer as those who create an account.
        offerDarkMode();
        handleStartLogin();
      }}
      onPressSeeHow={() =>
        void openAuthenticationModal(Route.AuthenticationModal_HowWeCalculatedSavings)
      }
    />
  );
}
