/*
 * Offers the AI Companion during onboarding, with an example conversation chosen by an experiment.
 * The variant from the query selects the messages, which reach the UI as a render function. That
 * function returns null while the variant is unknown, undefined if the variant has no example, and
 * otherwise the conversation.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Chip,
  Link,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Spinner,
} from '~/component-library';
import { ChatbotBetaAndroidDocument } from '~/components/onboarding/OnboardingCohorts.generated';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useQuery } from '~/graphql/useQuery';
import { Conversation, CONVERSATIONS } from './Conversation';

/** Returns null until the service has responded, and `off` if the request fails. */
function useChatbotBetaVariant(): string | null {
  const [{ data, error }] = useQuery({ query: ChatbotBetaAndroidDocument });
  // An error has to end the wait as well, or a failed request would leave the spinner on the
  // screen.
  if (!data && !error) return null;
  // The rest of the slug serves as a key of `CONVERSATIONS`:
  // `onboarding-chatbot-beta-android_lower` becomes `lower`.
  return data?.viewer?.experiment.slug.replace('onboarding-chatbot-beta-android_', '') ?? 'off';
}

interface Props {
  onContinue: () => void;
  onSkip: () => void;
}

/** Shows only a spinner until the service has decided which example conversation appears. */
function OnboardingChatbotBetaInitialUI({
  onContinue,
  onSkip,
  conversationImage,
}: Props & { conversationImage: () => ReactNode }) {
  const picture = conversationImage();
  // The comparison must be strict, because undefined means that the offer appears without an
  // example.
  if (picture === null) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner size="large" />
      </Box>
    );
  }
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <OnboardingFooterButton
          label="Activate AI Companion"
          onPress={onContinue}
          link={<Link mt={2} alignSelf="center" label="Maybe later" onPress={onSkip} />}
        />
      }
    >
      <Box p={3} gap={2}>
        <Chip variant="secondary" label="Beta" alignSelf="flex-start" />
        <ScreenTitle
          title="Do you want to enhance your peace of mind?"
          description="Get financial guidance and insights via text with our AI Companion."
        />
        {picture}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}

export function OnboardingChatbotBetaInitial(props: Props) {
  const variant = useChatbotBetaVariant();
  const messages = CONVERSATIONS[variant ?? ''];
  // Null is checked first, since the missing messages alone can't tell waiting from a variant
  // without an example, such as `off`.
  const conversationImage = () =>
    variant === null ? null : messages && <Conversation messages={messages} />;
  return <OnboardingChatbotBetaInitialUI {...props} conversationImage={conversationImage} />;
}
