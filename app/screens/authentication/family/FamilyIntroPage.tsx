/*
 * Lays out an introduction with a logo area, a title and text that scroll together, and a Continue
 * button that stays below them. The texts and the action come from the caller, and the page holds
 * no state of its own.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Button,
  SafeAreaBox,
  ScrollBox,
  Text,
  useMediaQueries,
  useTheme,
  VelmorFOCLogo,
} from '~/component-library';

interface Props {
  title: string;
  /** The text below the title. */
  children: ReactNode;
  /**
   * WelcomeToVelmorScreen sets this while it sends a code. A caller whose action needs no waiting
   * can omit both flags.
   */
  isDisabled?: boolean;
  isLoading?: boolean;
  onContinue: () => void;
}

/** Introduces the Velmor account, which works for all Velmor products. */
export function FamilyIntroPage({ title, children, isDisabled, isLoading, onContinue }: Props) {
  // The logo area is two thirds as high as the screen is wide, for example 260 for a width of 390.
  const { screenWidth } = useMediaQueries();
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <ScrollBox flex={1}>
        <Box
          height={screenWidth / 1.5}
          alignItems="center"
          justifyContent="center"
          backgroundColor="qz-color-surface-subtle"
        >
          <VelmorFOCLogo height={72} isStacked onDark={isDark} />
        </Box>
        <Box ph={3} pt={4} pb={2} gap={2}>
          <Text.HeadingLarge accessibilityRole="header">{title}</Text.HeadingLarge>
          <Text.ParagraphLarge color="qz-color-text-subtle">{children}</Text.ParagraphLarge>
        </Box>
      </ScrollBox>
      <Box ph={3} pt={2} pb={3}>
        <Button
          width="full-width"
          label="Continue"
          isDisabled={isDisabled}
          isLoading={isLoading}
          onPress={onContinue}
        />
      </Box>
    </SafeAreaBox>
  );
}
