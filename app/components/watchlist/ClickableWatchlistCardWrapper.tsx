/*
 * Wraps a watchlist card and lets a press anywhere on its free area open the details. Screen
 * readers get the label, value and hint from the pressable area, not from the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card, Pressable, useTheme } from '~/component-library';

interface Props {
  handleCardPress?: (() => void) | undefined;
  /**
   * Takes effect only together with `handleCardPress`, because the pressable area is missing
   * without it.
   */
  handleLongPress?: (() => void) | undefined;
  accessibilityLabel: string;
  accessibilityValueText: string;
  children: ReactNode;
}

const LONG_PRESS_MS = 400;

/**
 * Calls no hooks despite its name. The label `Apple` would give the hint `Go to Apple details`.
 */
export const useClickableAccessibilityActions = (label: string, valueText: string) => ({
  accessibilityLabel: label,
  accessibilityHint: `Go to ${label} details`,
  accessibilityValue: { text: valueText },
});

/**
 * Makes a card pressable. The pressable area lies behind the content, so a button in the content
 * still receives its own presses.
 */
export function ClickableWatchlistCardWrapper({
  handleCardPress,
  handleLongPress,
  accessibilityLabel,
  accessibilityValueText,
  children,
}: Props) {
  const theme = useTheme();
  const spoken = useClickableAccessibilityActions(accessibilityLabel, accessibilityValueText);
  // The pressable area comes before `children`, so that later siblings are drawn above it and its
  // pressed color stays behind the content.
  return (
    <Card
      variant="secondary"
      backgroundColor="qz-color-fill-default"
      borderRadius="qz-dimension-border-radius-large"
    >
      {handleCardPress && (
        <Pressable
          {...spoken}
          style={StyleSheet.absoluteFill}
          pressedStyle={{ backgroundColor: theme.color('qz-color-fill-accent') }}
          delayLongPress={LONG_PRESS_MS}
          onPress={handleCardPress}
          onLongPress={handleLongPress}
        />
      )}
      {children}
    </Card>
  );
}
