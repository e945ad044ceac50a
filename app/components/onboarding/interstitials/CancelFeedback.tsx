import { useEffect, useState } from 'react';
import { Box, Text } from '~/component-library';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Arriving } from '../Arriving';
import { SplashScreen } from './SplashScreen';
import { Wrapper, type InterstitialProps } from './Wrapper';

const QUOTE = 'Within a couple of hours, I saved a bunch of money. The ads are no joke.';
const HIGHLIGHT = { start: 27, end: 52 };
const KEYSTROKE_MS = 20;

const Brand = ({ children }: { children: string }) => (
  <Text.HeadingRegular color="qz-color-text-brand">{children}</Text.HeadingRegular>
);

/** What has been typed so far. A blank comes together with the letter after it. */
function useTypewriter(text: string, isStill: boolean): string {
  const [count, setCount] = useState(isStill ? text.length : 0);
  const isTyping = count < text.length;
  useEffect(() => {
    if (!isTyping) return undefined;
    const timer = setInterval(
      () => setCount((at) => at + (text[at] === ' ' ? 2 : 1)),
      KEYSTROKE_MS,
    );
    return () => clearInterval(timer);
  }, [isTyping, text]);
  return text.slice(0, count);
}

function CancelFeedbackTestimonial({ disableAnimations }: { disableAnimations: boolean }) {
  const typed = useTypewriter(QUOTE, disableAnimations);
  return (
    <>
      <SplashScreen variant="small" disableAnimations={disableAnimations} />
      <Box p={3} gap={3} width="100%" minHeight={280}>
        <Text.HeadingRegular>
          {`“${typed.slice(0, HIGHLIGHT.start)}`}
          <Brand>{typed.slice(HIGHLIGHT.start, HIGHLIGHT.end)}</Brand>
          {`${typed.slice(HIGHLIGHT.end)}”`}
        </Text.HeadingRegular>
        {typed === QUOTE && (
          <Arriving>
            <Text.ParagraphLarge color="qz-color-text-subtle">
              - Dorian Pelt, Velmor Money Member
            </Text.ParagraphLarge>
          </Arriving>
        )}
      </Box>
    </>
  );
}

const CancelFeedbackRefund = ({ disableAnimations }: { disableAnimations: boolean }) => (
  <>
    <SplashScreen variant="medium" disableAnimations={disableAnimations} />
    <Box p={3} gap={2} width="100%">
      <Text.LabelLarge color="qz-color-text-subtle">We can help!</Text.LabelLarge>
      <Text.HeadingRegular>
        We’ll even try to <Brand>get you a refund</Brand> when you cancel a subscription.
      </Text.HeadingRegular>
    </Box>
  </>
);

export function CancelFeedback({ isStill, onContinue }: InterstitialProps) {
  const wantsToCancel = useSignupIntentStore((state) => state.intents.includes('cancel'));
  const Message = wantsToCancel ? CancelFeedbackRefund : CancelFeedbackTestimonial;
  useTimeout(onContinue, isStill ? null : 4500);
  return (
    <Wrapper onContinue={isStill ? onContinue : undefined}>
      <Message disableAnimations={isStill} />
    </Wrapper>
  );
}
