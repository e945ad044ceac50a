import type { ReactNode } from 'react';
import {
  Box,
  GradientSurfaceSunbeam,
  KeyboardScrollBox,
  LogoMark,
  SafeAreaBox,
  Text,
  useMediaQueries,
} from '~/component-library';
import { BrandName } from '../parts/BrandName';

interface Props {
  /** Two short lines, separated by a line break. */
  greeting: string;
  /** The content of the panel below the greeting. */
  children: ReactNode;
}

/**
 * `MARK_INSET` is in units of 8 px. It moves the logo left by the empty margin of its picture, so
 * that the logo lines up with the text.
 */
const MARK_SIZE = 85;
const MARK_INSET = -0.8;

/** Shows the app’s name and a greeting on a colored background, above a panel with `children`. */
export function SignInCover({ greeting, children }: Props) {
  const { screenHeight, isSmallScreen } = useMediaQueries();
  return (
    <Box flex={1} backgroundColor="qz-color-surface-sunbeam-end">
      <GradientSurfaceSunbeam height={screenHeight} includeHeader={false} />
      <KeyboardScrollBox
        keyboardShouldPersistTaps="handled"
        flex={1}
        bounces={false}
        contentContainerStyle={FILL}
      >
        <SafeAreaBox edges={['top']} flex={1} ph={3} pt={isSmallScreen ? 3 : 4.5} pb={5}>
          <BrandName color="qz-color-text-alwaysLight" />
          <Box flex={1} minHeight={24} />
          {!isSmallScreen && <LogoMark size={MARK_SIZE} variant="white" ml={MARK_INSET} mb={3} />}
          <Text.FinEdHeadingXXLarge color="qz-color-text-alwaysLight" accessibilityRole="header">
            {greeting}
          </Text.FinEdHeadingXXLarge>
        </SafeAreaBox>
        <SafeAreaBox
          edges={['bottom']}
          ph={3}
          pt={4}
          pb={5}
          backgroundColor="qz-color-surface-default"
          borderRadius={{
            topLeft: 'qz-dimension-border-radius-large',
            topRight: 'qz-dimension-border-radius-large',
          }}
        >
          {children}
        </SafeAreaBox>
      </KeyboardScrollBox>
    </Box>
  );
}

const FILL = { flexGrow: 1 } as const;
