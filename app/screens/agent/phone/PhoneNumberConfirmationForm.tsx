/*
 * Shows the known phone number and lets the user either continue with it or go and change it. The
 * number is formatted once, and that formatted text is what is displayed and also what both
 * callbacks receive. While the promise from `onContinue` is pending, the button and the update
 * link are both disabled.
 */
import { useState } from 'react';
import { Box, Card, LinkInline, ScreenTitle, Text } from '~/component-library';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { BaseScreen } from './BaseScreen';
import { SubmitButton } from './SubmitButton';

interface Props {
  mobilePhoneNumber: string;
  onContinue: (phoneNumber: string) => unknown;
  onUpdate: (phoneNumber: string) => void;
}

export function PhoneNumberConfirmationForm({ mobilePhoneNumber, onContinue, onUpdate }: Props) {
  // Callers get this display form back, not the prop: for `+12125550123` that is a text like
  // `(212) 555-0123`.
  const number = formatPhoneNumber(mobilePhoneNumber);
  // Also disables the update link, so that the user cannot leave for the input form while a code
  // is being requested.
  const [isContinuing, setIsContinuing] = useState(false);
  const goOn = async () => {
    setIsContinuing(true);
    // `finally` makes the button usable again if `onContinue` fails and this form stays on the
    // screen.
    try {
      await onContinue(number);
    } finally {
      setIsContinuing(false);
    }
  };

  return (
    <BaseScreen footer={<SubmitButton label="Continue" isLoading={isContinuing} onSubmit={goOn} />}>
      <ScreenTitle
        title="First, let's confirm your phone number"
        description="We'll send texts to this number to interact receive your AI-powered financial guidance"
      />
      <Card variant="secondary" mt={3}>
        <Box p={3} gap={1} alignItems="center">
          <Text.ParagraphLarge color="qz-color-text-subtle">Your phone number</Text.ParagraphLarge>
          <Text.HeadingLarge align="center">{number}</Text.HeadingLarge>
          <LinkInline
            mt={1}
            align="center"
            color="qz-color-text-subtle"
            accessibilityHint="Update your phone number"
            isDisabled={isContinuing}
            onPress={() => onUpdate(number)}
          >
            <Text.WithLinkInline>I need to update my number</Text.WithLinkInline>
          </LinkInline>
        </Box>
      </Card>
    </BaseScreen>
  );
}
