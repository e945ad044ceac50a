/*
 * Draws a dialog over the whole tab, with an image, a text, a bank banner and one button. The
 * caller decides when it is visible and must remove it after either callback, because the cover
 * does not hide itself.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box, Button, Text, useMediaQueries } from '~/component-library';
import { useKeyboardEntry } from '~/component-library/tooltip/useKeyboardEntry';
import { WaitingBankBanner } from '~/components/linking/WaitingBankBanner';
import { TapOutsideToClose } from '~/navigation/frames/alert/TapOutsideToClose';

interface Props {
  heading: string;
  text: string;
  /**
   * Passed on to the banner, whose own type is used here, so the two cannot drift apart.
   */
  viewer: ComponentProps<typeof WaitingBankBanner>['viewer'];
  image: ReactNode;
  buttonLabel: string;
  /**
   * Called for the button only.
   */
  handleOnPress: () => void;
  /**
   * Called for the Escape key and for a tap outside the panel.
   */
  onClose: () => void;
}

/** Covers a tab on the user's first visit and explains what the tab is for. */
export function OnboardingNewTabIntroScreenCover({ viewer, ...cover }: Props) {
  // Small screens leave out the image, so that the text and the button have more room.
  const { isSmallScreen } = useMediaQueries();
  // Handles the Escape key only while this tab is open, so that pressing Escape on another screen
  // does not close the introduction.
  const keyboardEntry = useKeyboardEntry(useIsFocused(), cover.onClose);
  // The area that closes the dialog comes before the panel, so the panel lies on top of it and a
  // tap on the panel does not close the introduction.
  return (
    <Box
      ref={keyboardEntry}
      style={StyleSheet.absoluteFill}
      zIndex={10}
      p={3}
      justifyContent="center"
      backgroundColor="qz-color-surface-scrim"
      role="dialog"
      accessibilityLabel={cover.heading}
      accessibilityViewIsModal
    >
      <TapOutsideToClose onRequestClose={cover.onClose} />
      <Box
        backgroundColor="qz-color-fill-default"
        borderRadius="qz-dimension-border-radius-large"
        overflow="hidden"
      >
        {!isSmallScreen && cover.image}
        <Box p={3} gap={2}>
          <Text.HeadingSmall align="center" accessibilityRole="header">
            {cover.heading}
          </Text.HeadingSmall>
          <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
            {cover.text}
          </Text.ParagraphRegular>
          <WaitingBankBanner viewer={viewer} />
          <Button mt={1} label={cover.buttonLabel} onPress={cover.handleOnPress} />
        </Box>
      </Box>
    </Box>
  );
}
