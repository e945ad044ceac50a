import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { GradientBorderAlwaysSunbeam } from '../gradient/GradientBorderAlwaysSunbeam';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { type CardVariant, containerVariantConfig, NO_SHADOW } from './containerVariantConfig';

interface Props {
  variant: CardVariant;
  isPressed?: boolean | undefined;
  isSelected?: boolean | undefined;
  children: ReactNode;
}

const RADIUS = 'qz-dimension-border-radius-large';

/** The rounded background of a card, with its border and shadow. */
export function CardSurface({ variant, isPressed = false, isSelected = false, children }: Props) {
  const { colorScheme } = useTheme();
  const surface = containerVariantConfig[variant];
  const touch = isPressed ? 'pressed' : 'enabled';
  const edge = isSelected ? 'selected' : touch;
  const background = surface.background[touch];
  const borderColor = surface.borderColor[edge];
  // In dark mode, the card is lighter than its surroundings, so it needs no shadow.
  const shadow: ViewStyle | undefined =
    surface.shadowColor === NO_SHADOW || colorScheme === 'dark'
      ? undefined
      : { boxShadow: `0px 4px 20px ${surface.shadowColor}` };

  if (variant === 'emphasized') {
    return (
      <GradientBorderAlwaysSunbeam
        flexGrow={1}
        borderRadius={RADIUS}
        borderWidth={surface.borderWidth[edge]}
        style={shadow}
      >
        <Box backgroundColor={background}>{children}</Box>
      </GradientBorderAlwaysSunbeam>
    );
  }
  return (
    <Box
      flexGrow={1}
      borderRadius={RADIUS}
      overflow="hidden"
      backgroundColor={background}
      style={shadow}
    >
      {children}
      {borderColor !== 'transparent' && (
        // Draws the border over the content, so that the content does not move when the card is
        // selected.
        <Box
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
          borderRadius={RADIUS}
          b={surface.borderWidth[edge]}
          borderColor={borderColor}
        />
      )}
    </Box>
  );
}
