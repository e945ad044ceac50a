/*
 * Puts the choice of staying logged in to the user and passes it on as a boolean. Both controls
 * lock as soon as one is pressed, and the caller then takes over, including saving the choice and
 * moving on.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Box, Button, Text } from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { CentredLink } from '../parts/CentredLink';
import { VelmorVelmor } from './VelmorVelmor';

/** Offers to keep the user signed in. */
export function EnableRememberMeScreen({
  onContinue,
}: {
  onContinue: (isWanted: boolean) => void;
}) {
  const [isLoading, setIsLoading] = useState(false);
  // There is no text field on this screen, so a keyboard left open by an earlier one would just
  // take space from the footer.
  useEffect(() => Keyboard.dismiss(), []);

  // Takes the choice first and returns the press handler, so `answer(true)` in the JSX doesn't
  // answer anything during rendering.
  const answer = (isWanted: boolean) => () => {
    setIsLoading(true);
    onContinue(isWanted);
  };

  return (
    <AuthenticationPage
      isCentred
      footer={
        <>
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            *To keep your data secure, log in is required after 45 days of inactivity
          </Text.CaptionRegular>
          <Button
            width="full-width"
            label="Stay logged in"
            isLoading={isLoading}
            onPress={answer(true)}
          />
          <CentredLink label="No thanks" isDisabled={isLoading} onPress={answer(false)} />
        </>
      }
    >
      <VelmorVelmor />
      <Box mt={4} gap={1}>
        <Text.HeadingSmall align="center" accessibilityRole="header">
          Stay logged in
        </Text.HeadingSmall>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
          Skip log in and go straight to the dashboard when you open the app.
        </Text.ParagraphLarge>
      </Box>
    </AuthenticationPage>
  );
}
