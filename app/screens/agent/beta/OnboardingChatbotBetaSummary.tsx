/*
 * Closes the beta setup with one of two messages, depending on whether the user's carrier is
 * supported. The outer component reads that from the Redux store, and the UI component picks the
 * matching texts and picture.
 */
import { useWindowDimensions } from 'react-native';
import { Box, ScreenTitle, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useRedux } from '~/state/store/useRedux';
import { SadPhone, TermsAccepted } from '../drawings';

/**
 * `share` is the part of the window width that the picture takes: 0.5 of 400 gives a size of 200.
 */
const SUPPORTED = {
  title: 'Your AI Companion is almost ready!',
  description: 'Just follow the final prompt we sent to your text messages to get started.',
  Picture: TermsAccepted,
  share: 0.5,
  alternative: 'Image of a green checkmark, signaling success setup',
};

/**
 * Needs the same keys as `SUPPORTED`, because the UI destructures whichever of the two applies.
 */
const UNSUPPORTED = {
  title: 'We appreciate your\ninterest',
  description:
    'Right now, your mobile carrier doesn’t support our AI companion experience. We’re working on it and will let you know when it becomes available. Stay tuned!',
  Picture: SadPhone,
  share: 0.6,
  alternative: 'graphic of a telephone and frowning face, signaling unsuccessful setup',
};

interface Props {
  onContinue: () => void;
}

function OnboardingChatbotBetaSummaryUI({
  onContinue,
  isCarrierSupported,
}: Props & { isCarrierSupported: boolean }) {
  // With enlarged system text, `fontScale` is above 1, and the unsupported message gets extra
  // space below it.
  const { width, fontScale } = useWindowDimensions();
  // `Picture` needs its capital letter, because JSX takes a lowercase name for a built-in element.
  const { Picture, share, alternative, ...texts } = isCarrierSupported ? SUPPORTED : UNSUPPORTED;
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={<OnboardingFooterButton label="Continue" onPress={onContinue} />}
    >
      <Box
        pv={6}
        alignSelf="center"
        accessible
        accessibilityRole="image"
        accessibilityLabel={alternative}
      >
        <Picture size={width * share} />
      </Box>
      <ScreenTitle
        ph={3}
        mb={!isCarrierSupported && fontScale > 1 ? 10 : 0}
        align="center"
        {...texts}
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}

export function OnboardingChatbotBetaSummary({ onContinue }: Props) {
  // An unset value becomes false, so the unsupported message appears unless the store holds a
  // truthy value.
  const isCarrierSupported = useRedux((state) =>
    Boolean(state.onboarding.isChatbotCarrierEligible),
  );
  return (
    <OnboardingChatbotBetaSummaryUI
      onContinue={onContinue}
      isCarrierSupported={isCarrierSupported}
    />
  );
}
