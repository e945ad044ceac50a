import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { useToastFloor } from '../toast/useToastFloor';

const DISTANCE = 12;
/**
 * The gradient of the shadow. It is stronger in dark mode, where a soft shadow would be invisible.
 */
const COLORS = {
  light: ['#00000000', '#00000016'],
  dark: ['#00000000', '#00000099'],
} as const;

/**
 * Returns how many px of the shadow are hidden behind the footer. The visible part is narrower on
 * screens with a high pixel density.
 */
export const getShadowOffset = (scale: number): number =>
  Math.max(0, Math.round((0.25 * scale - 0.5) * DISTANCE * scale) / scale);

interface Props {
  isShown: boolean;
  children: ReactNode;
}

/**
 * Gives a footer a soft shadow at its top, which shows that the content continues behind the
 * footer.
 */
export function FooterShadow({ isShown, children }: Props) {
  const { colorScheme } = useTheme();
  return (
    <View onLayout={useToastFloor()}>
      {isShown && (
        <LinearGradient
          testID="footer-shadow"
          pointerEvents="none"
          colors={COLORS[colorScheme]}
          style={[styles.shadow, { top: getShadowOffset(PixelRatio.get()) - DISTANCE }]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { position: 'absolute', left: 0, right: 0, height: DISTANCE },
});
