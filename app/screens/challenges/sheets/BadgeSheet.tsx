/*
 * Stacks a badge, a middle part with title, subtitle and optional content, and a button area that
 * does not scroll. The middle part does not grow but may shrink, so a short sheet stays small and
 * a tall one scrolls.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, ScrollBoxIfNeeded, Text, useMediaQueries } from '~/component-library';
import type { ChallengeType } from '~/models/challenges/Challenge';
import { OverhangBadge } from './OverhangBadge';

export interface BadgeSheetProps {
  riveSource: ChallengeType;
  title: string;
  subtitle: string;
  /** Stays visible below the content while the user scrolls. */
  button: ReactNode;
  children?: ReactNode;
}

/**
 * Used three times, and the three must agree: the margin makes room above the sheet, the negative
 * top moves the badge into that room, and the padding keeps the content clear of the badge's lower
 * part.
 */
const OVERHANG = 72;
/**
 * On a screen 800 high, the sheet gets at most 640.
 */
const SHARE_OF_SCREEN = 0.8;
const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/** A sheet with a badge that extends above its top edge. */
export function BadgeSheet({ riveSource, title, subtitle, button, children }: BadgeSheetProps) {
  const { screenHeight } = useMediaQueries();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      maxHeight={screenHeight * SHARE_OF_SCREEN}
      borderRadius={TOP_CORNERS}
      backgroundColor="qz-color-fill-default"
      style={{ marginTop: OVERHANG, paddingTop: OVERHANG, paddingBottom: bottom }}
    >
      <OverhangBadge riveSource={riveSource} top={-OVERHANG} zIndex={10} />
      <ScrollBoxIfNeeded flexGrow={0} flexShrink={1}>
        <Box ph={3} gap={3}>
          <Box gap={0.5}>
            <Text.HeadingSmall align="center" accessibilityRole="header">
              {title}
            </Text.HeadingSmall>
            <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
              {subtitle}
            </Text.ParagraphLarge>
          </Box>
          {children}
        </Box>
      </ScrollBoxIfNeeded>
      <Box p={3} gap={2}>
        {button}
      </Box>
    </Box>
  );
}
