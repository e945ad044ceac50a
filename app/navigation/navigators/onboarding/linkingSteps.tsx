/*
 * Pairs the screens for linking bank accounts, and the teaser that can follow them, with their
 * routes. The main linking screen can branch to a low balance screen or an unsupported institution
 * screen, and all three complete the same `linkAccounts` step. Branching goes through `leave` and
 * completes nothing, so the step stays open until one of the screens continues. The teaser is a
 * step of its own that can also lead back to linking.
 */
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { URLS } from '~/config/URLS';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { OnboardingInsightTeaserScreen } from '~/screens/onboarding/insights/teaser/OnboardingInsightTeaserScreen';
import { OnboardingLinkAccountsV2RequiresChecking } from '~/screens/onboarding/linking/OnboardingLinkAccounts';
import { OnboardingLinkAccountsLowBalance } from '~/screens/onboarding/linking/OnboardingLinkAccountsLowBalance';
import { OnboardingUnsupportedInstitutionScreen } from '~/screens/onboarding/linking/OnboardingUnsupportedInstitutionScreen';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { getStore } from '~/state/store/getStore';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { endStep, finishStep, leave, type StepScreen } from './leaveStep';
import { backArrow } from './questionSteps';
import { NO_HEADER, step } from './stepFrame';

/**
 * Returns the handler instead of running it, so it can be passed as `onContinue`. The main linking
 * screen uses `finishStep` instead, which gives it a promise that settles once the walk to the
 * next step is done.
 */
const endLinking = (screen: StepScreen) => () => endStep(screen, OnboardingStep.linkAccounts);

/**
 * These handlers open something beside the onboarding stack and neither complete the step nor call
 * `leave`. The user goes on only through the screen's `onContinue`.
 */
const PARTNER_OPTIONS = {
  navigateToBills: () =>
    void openBillNegotiationIntro({
      subscription: null,
      conversionScreen: Route.Onboarding_UnsupportedInstitution,
    }),
  navigateToLoans: () =>
    void openModal(Route.AppModal_VelmorLoans, {
      initialRouteName: Route.VelmorLoans_Introduction,
    }),
  navigateToTrellis: () => {
    // Tracked before the modal opens, so the click counts whatever happens in the modal.
    trackOfferEvent({
      serviceOfferName: 'TrellisCarInsurance',
      type: 'click',
      position: 'onboarding unsupported institution',
    });
    void openModal(Route.AppModal_Trellis, {
      queryParams: {
        utm_campaign: 'onboarding_unsupported',
        utm_medium: 'in-app',
        utm_source: 'carvolin',
        utm_content: '1',
        external_partner_id: String(getStore().getState().session.userId),
      },
    });
  },
  navigateToCurrent: () => void openExternalLink(URLS.PARTNER_BANK_OFFER),
};

/**
 * `leave` keeps a second press from opening a branch twice. It frees the screen's key when it is
 * done, so after `popTo` brings the linking screen back to the top, that screen can end its step
 * again. The unsupported institution screen sets `canGoBack`, which leaves the Android back button
 * working next to its header arrow; the others keep that button disabled.
 */
export const linkingSteps = [
  step(
    Route.Onboarding_LinkAccounts,
    (screen) => (
      <OnboardingLinkAccountsV2RequiresChecking
        onContinue={() => finishStep(screen, OnboardingStep.linkAccounts)}
        navigateToLowBalance={() =>
          void leave(screen, () =>
            screen.navigation.navigate(Route.Onboarding_LinkAccounts_LowBalance),
          )
        }
        navigateToUnsupportedInstitution={() =>
          void leave(screen, () =>
            screen.navigation.navigate(Route.Onboarding_UnsupportedInstitution),
          )
        }
      />
    ),
    NO_HEADER,
  ),
  step(Route.Onboarding_LinkAccounts_LowBalance, (screen) => (
    <OnboardingLinkAccountsLowBalance onContinue={endLinking(screen)} />
  )),
  step(
    Route.Onboarding_UnsupportedInstitution,
    (screen) => (
      <OnboardingUnsupportedInstitutionScreen
        {...PARTNER_OPTIONS}
        onContinue={endLinking(screen)}
      />
    ),
    { canGoBack: true, options: (screen) => ({ headerLeft: backArrow(screen) }) },
  ),
  step(
    Route.Onboarding_InsightTeaser,
    (screen) => (
      <OnboardingInsightTeaserScreen
        onContinue={() => endStep(screen, OnboardingStep.onboardingInsightTeaser)}
        // Returns to the step for linking banks, which is still open below this one. `navigate`
        // would open it a second time.
        navigateToLinkAccounts={() =>
          void leave(screen, () => screen.navigation.popTo(Route.Onboarding_LinkAccounts))
        }
      />
    ),
    NO_HEADER,
  ),
];
