/*
 * Shows one of two messages about cancelling subscriptions between onboarding steps, chosen by the
 * intents the user gave at sign-up. Both are built on Message, which decides how the step ends: by
 * a timer or by a button. The play handle controls visibility, and because nothing is mounted
 * while hidden, the timer starts when the message appears.
 */
import { useState, type ReactNode } from 'react';
import { Box, Text, useReducedMotion } from '~/component-library';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Arriving } from '../Arriving';
import { SplashScreen } from './SplashScreen';
import { renderTextWithHighlights, Typewriter, type HighlightedSection } from './Typewriter';
import { usePlayHandle, type InterstitialProps } from './usePlayHandle';
import { ContinueFooter, Wrapper } from './Wrapper';

const QUOTE = 'Within a couple of hours, I saved a bunch of money. The ads are no joke.';
/**
 * The indexes count characters in QUOTE from 0: 27 is the space before “saved” and 50 is the full
 * stop after “money”. They have to change together with the wording.
 */
const SAVED: HighlightedSection[] = [
  { startIndex: 27, endIndex: 51, color: 'qz-color-text-brand' },
];

interface Props {
  disableAnimations: boolean;
  onContinue: () => void;
}

/**
 * Shows a message for a few seconds, and then continues. Without animations, it waits until the
 * user presses a button.
 */
function Message({ disableAnimations, onContinue, children }: Props & { children: ReactNode }) {
  // The 4500 ms run from mounting and do not wait for the typing to finish, so a longer quote or
  // slower typing needs a longer time here.
  useTimeout(onContinue, disableAnimations ? null : 4500);
  return (
    <Wrapper footer={disableAnimations && <ContinueFooter onContinue={onContinue} />}>
      {children}
    </Wrapper>
  );
}

function CancelFeedbackTestimonial(props: Props) {
  const { disableAnimations } = props;
  // Starts as true without animations, because then no Typewriter is rendered that could report
  // the end, and the line below the quote would stay hidden.
  const [isTyped, setIsTyped] = useState(disableAnimations);
  return (
    <Message {...props}>
      <SplashScreen variant="small" disableAnimations={disableAnimations} />
      <Box p={3} gap={3} width="100%" minHeight={280}>
        {disableAnimations ? (
          <Text.HeadingRegular>“{renderTextWithHighlights(QUOTE, SAVED)}”</Text.HeadingRegular>
        ) : (
          <Typewriter
            text={QUOTE}
            delay={20}
            highlightedSections={SAVED}
            quotes
            onTypingComplete={() => setIsTyped(true)}
          />
        )}
        {isTyped && (
          <Arriving>
            <Text.ParagraphLarge color="qz-color-text-subtle">
              - Dorian Pelt, Velmor Money Member
            </Text.ParagraphLarge>
          </Arriving>
        )}
      </Box>
    </Message>
  );
}

/**
 * Has no typed text and so needs no state of its own.
 */
const CancelFeedbackRefund = (props: Props) => (
  <Message {...props}>
    <SplashScreen variant="medium" disableAnimations={props.disableAnimations} />
    <Box p={3} gap={2} width="100%">
      <Text.LabelLarge color="qz-color-text-subtle">We can help!</Text.LabelLarge>
      <Text.HeadingRegular>
        We’ll even try to{' '}
        <Text.HeadingRegular color="qz-color-text-brand">get you a refund</Text.HeadingRegular> when
        you cancel a subscription.
      </Text.HeadingRegular>
    </Box>
  </Message>
);

export function CancelFeedback({ ref, isStill, onContinue }: InterstitialProps) {
  const { isShown, hide } = usePlayHandle(ref);
  // Either the device setting or the caller can turn the animations off.
  const disableAnimations = useReducedMotion() || isStill;
  const wantsToCancel = useSignupIntentStore((state) => state.intents.includes('cancel'));
  const Feedback = wantsToCancel ? CancelFeedbackRefund : CancelFeedbackTestimonial;
  // Passes hide on instead of calling it here, so the caller chooses when the message disappears,
  // for example after the next screen has opened.
  return (
    isShown && (
      <Feedback disableAnimations={disableAnimations} onContinue={() => onContinue(hide)} />
    )
  );
}
