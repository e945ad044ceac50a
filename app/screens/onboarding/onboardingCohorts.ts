import { useQuery } from '~/graphql/useQuery';
import {
  ChatbotBetaAndroidDocument,
  ChatbotBetaIosDocument,
  UnsupportedInstitutionSwapDocument,
} from '~/components/onboarding/OnboardingCohorts.generated';

/**
 * Always paused, because there is no iOS app, and the query would place an Android user in the
 * experiment.
 */
export const useOnboardingChatbotBetaIOS = (): string =>
  useQuery({ query: ChatbotBetaIosDocument, pause: true })[0].data?.viewer?.experiment.slug ??
  'onboarding-chatbot-beta-ios_off';

export const useOnboardingChatbotBetaAndroid = (): string =>
  useQuery({ query: ChatbotBetaAndroidDocument })[0].data?.viewer?.experiment.slug ??
  'onboarding-chatbot-beta-android_off';

export const useUnsupportedInstitutionSwap = (): string | undefined =>
  useQuery({ query: UnsupportedInstitutionSwapDocument })[0].data?.viewer?.experiment.slug;
