import { ChatbotBetaAndroidDocument } from '~/components/onboarding/OnboardingCohorts.generated';
import { useQuery } from '~/graphql/useQuery';

/** Null until the service has answered; off when it can't. */
export function useChatbotBetaVariant(): string | null {
  const [{ data, error }] = useQuery({ query: ChatbotBetaAndroidDocument });
  if (!data && !error) return null;
  return data?.viewer?.experiment.slug.replace('onboarding-chatbot-beta-android_', '') ?? 'off';
}
