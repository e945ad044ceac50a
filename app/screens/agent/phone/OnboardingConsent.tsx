/*
 * Collects the consent that is needed before `onContinue` may run. The footer button stays
 * disabled until three pieces of local state are true: the user has reached the bottom of the page
 * and has ticked both boxes. Pressing it then runs `accept`, which shows the loading state for as
 * long as the caller's work takes. The state lives in this component, so a remount starts with
 * empty boxes again.
 */
import { useEffect, useState } from 'react';
import { trackScreen } from '~/analytics/trackScreen';
import { Box, Checkbox, ScreenTitle, type InlineLink } from '~/component-library';
import { URLS } from '~/config/URLS';
import { navigate } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { BaseScreen } from './BaseScreen';
import { SubmitButton } from './SubmitButton';

const TERMS =
  'I agree to the Velmor Money Terms of Service, the Velmor Family Of Companies Privacy Policy, and the Velmor Money Financial Text Assistant Terms of Use.';

const MESSAGING =
  'I confirm I understand that the messaging services require sending texts and consent by electronic signature to receive texts. These texts may be considered, under the TCPA, to constitute sales, marketing and other messages, including those sent by any automated system or other means for selecting and dialing telephone numbers, and/or using an artificial or prerecorded voice message when a connection is completed, from Velmor Money at the telephone number I provided, even if that telephone number is on a do-not-call or any other such list. Agreement to receive such texts is not a condition of purchasing goods or services from us, but it is a condition of using the messaging services.';

/**
 * Adapts an async opener to a press handler that returns nothing; `void` marks the promise as
 * deliberately not awaited.
 */
const link = (label: string, open: () => Promise<void>): InlineLink => ({
  label,
  accessibilityRole: 'link',
  onPress: () => void open(),
});

/**
 * Each label repeats a phrase of `TERMS` word for word, so edit the two together. The first two
 * open external pages, while the third navigates to a modal inside the app.
 */
const LINKS = [
  link('Terms of Service', () => openExternalLink(URLS.TERMS_OF_SERVICE)),
  link('Privacy Policy', () => openExternalLink(URLS.PRIVACY)),
  link('Financial Text Assistant Terms of Use', () =>
    navigate(Route.AppModal_OnboardingChatbotAssistantTerms),
  ),
];

interface Props {
  /**
   * Called by the “Accept Terms” button. Once the returned promise is settled, the user can press
   * the button again, for example after a failure.
   */
  onContinue: () => unknown;
}

export function OnboardingConsent({ onContinue }: Props) {
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [acceptsMessages, setAcceptsMessages] = useState(false);
  // Goes from false to true and is never set back, so scrolling up again does not disable the
  // button.
  const [hasScrolled, setHasScrolled] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);

  // The empty dependency list ties the tracking to mounting, so ticking a box or scrolling does
  // not report the screen again.
  useEffect(() => {
    void trackScreen('OnboardingChatbotBetaTerms', {
      category: 'Onboarding',
      screenType: 'full',
      nav_source: 'react-navigation',
    });
  }, []);

  // `isSubmitting` also disables the button, which keeps a second press from calling `onContinue`
  // while the first call is pending. The reset is in `finally` because a rejected promise would
  // otherwise leave the button loading for good.
  const accept = async () => {
    setIsSubmitting(true);
    try {
      await onContinue();
    } finally {
      setIsSubmitting(false);
    }
  };

  return (
    <BaseScreen
      onScrollToBottom={() => setHasScrolled(true)}
      footer={
        <SubmitButton
          label="Accept Terms"
          isDisabled={!(hasScrolled && acceptsTerms && acceptsMessages)}
          isLoading={isSubmitting}
          onSubmit={accept}
        />
      }
    >
      <ScreenTitle title="Accept the terms & conditions" />
      <Box mt={3} gap={3}>
        <Checkbox
          verticalAlign="top"
          layout="stacked"
          label={TERMS}
          inlineLinks={LINKS}
          isChecked={acceptsTerms}
          onChange={setAcceptsTerms}
        />
        <Checkbox
          verticalAlign="top"
          label={MESSAGING}
          isChecked={acceptsMessages}
          onChange={setAcceptsMessages}
        />
      </Box>
    </BaseScreen>
  );
}
