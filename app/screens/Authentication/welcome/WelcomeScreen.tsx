/*
 * Connects the welcome layout to analytics, navigation and the login flow. The buttons for a new
 * account and for logging in each record an event, offer dark mode and then move on, while the
 * third one only opens a modal.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { useQuery } from '~/graphql/useQuery';
import { openAuthenticationModal } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import { OnboardingGoalsDocument } from '~/components/onboarding/OnboardingGoals.generated';
import { useOfferDarkMode } from './useOfferDarkMode';
import { WelcomeUI } from './WelcomeUI';

/** The first thing that anybody sees. */
export function WelcomeScreen({ onGetStarted }: { onGetStarted: () => void }) {
  const { handleStartLogin } = useAuthUtils();
  const offerDarkMode = useOfferDarkMode();
  // The goals question then opens with its answers. Without them this screen works as well.
  useQuery({ query: OnboardingGoalsDocument, variables: {}, suppressError: true });

  return (
    <WelcomeUI
      onPressCreateAccount={() => {
        trackEvent('Welcome Screen Press Get Started');
        // Comes before the call that moves on from this screen. Nothing is awaited here, so the
        // next step starts as soon as this call returns.
        offerDarkMode();
        onGetStarted();
      }}
      onPressLogIn={() => {
        trackEvent('Welcome Screen Login Button Clicked');
        offerDarkMode();
        handleStartLogin();
      }}
      onPressSeeHow={() =>
        void openAuthenticationModal(Route.AuthenticationModal_HowWeCalculatedSavings)
      }
    />
  );
}
