/*
 * Reads the variant of the chatbot experiment and offers it without its prefix, or as a full slug.
 */
import { useQuery } from '~/graphql/useQuery';
import { ChatbotBetaAndroidDocument } from './ChatbotBetaAndroid.generated';

/** Null until the service has answered; off when it can't. */
export function useChatbotBetaVariant(): string | null {
  const [{ data, error }] = useQuery({ query: ChatbotBetaAndroidDocument, suppressError: true });
  if (!data && !error) return null;
  return data?.viewer?.cohort.slug.replace('onboarding-chatbot-beta-android_', '') ?? 'off';
}

/**
 * A pending answer also gives the `_off` slug here; only `useChatbotBetaVariant` tells the two
 * apart.
 */
export const useOnboardingChatbotBetaAndroid = (): string =>
  `onboarding-chatbot-beta-android_${useChatbotBetaVariant() ?? 'off'}`;
