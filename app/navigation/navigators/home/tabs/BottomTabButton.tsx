/*
 * Draws a single tab button with an icon above a label that stays on one line. The caller decides
 * whether the tab is focused, and that one flag sets the top border, the label's weight and color,
 * and the state that screen readers announce. The icon arrives ready-made, so its color is up to
 * the caller.
 */
import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BAR_MAX_SCALE, Box, Pressable, Text } from '~/component-library';

interface Props {
  label: string;
  icon: ReactElement;
  isFocused: boolean;
  onPress: () => void;
}

const UNIT = 8;
/**
 * Makes the label as wide as its tab, even if the text shrinks. Otherwise, browsers would not
 * enlarge the text again when the tab becomes wider.
 */
const WIDE = { alignSelf: 'stretch' } as const;

export function BottomTabButton({ label, icon, isFocused, onPress }: Props) {
  // The inset becomes the bottom margin, in steps of `UNIT`: 34 gives 34 / 8 - 0.5 = 3.75, and 0
  // gives the minimum of 1.
  const { bottom } = useSafeAreaInsets();
  // Unfocused tabs have a transparent border instead of none, so that the content does not move
  // when the focus changes.
  return (
    <Pressable
      style={{ flex: 1 }}
      pressedStyle="none"
      accessibilityRole="tab"
      accessibilityState={{ selected: isFocused }}
      accessibilityLabel={label}
      onPress={onPress}
    >
      <Box
        alignItems="center"
        pt={1}
        mb={Math.max(1, bottom / UNIT - 0.5)}
        bt={2}
        borderColor={isFocused ? 'qz-component-tabBar-border-selected' : 'transparent'}
      >
        {icon}
        <Text.CaptionSmall
          align="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={WIDE}
          maxFontSizeMultiplier={BAR_MAX_SCALE}
          weight={isFocused ? 'medium' : 'regular'}
          color={isFocused ? 'qz-component-tabBar-text-selected' : 'qz-color-text-subtle'}
        >
          {label}
        </Text.CaptionSmall>
      </Box>
    </Pressable>
  );
}
