/*
 * Draws a pressable button with an icon above a one-line label. It keeps no state: the parent
 * chooses the colors, the size and what a press does.
 */
import type { Ref } from 'react';
import type { HostInstance } from 'react-native';
import {
  BAR_MAX_SCALE,
  Box,
  type ColorName,
  Icon,
  type IconName,
  Pressable,
  Text,
} from '~/component-library';

interface Props {
  /** Lets a tooltip point to the button. */
  ref?: Ref<HostInstance> | undefined;
  iconName: IconName;
  label: string;
  backgroundColor: ColorName;
  iconColor: ColorName;
  textColor: ColorName;
  onPress: () => void;
  /**
   * Falls back to `label`. Set it when the short visible text says too little on its own, as with
   * "Note" for "Add note".
   */
  accessibilityLabel?: string | undefined;
  /**
   * Defaults to 76. `SwipeActions` passes an equal share of its panel instead.
   */
  width?: number | undefined;
  minWidth?: number | undefined;
}

export const SwipeActionButton = ({
  ref,
  iconName,
  label,
  backgroundColor,
  iconColor,
  textColor,
  onPress,
  accessibilityLabel = label,
  width = 76,
  minWidth,
}: Props) => (
  <Pressable onPress={onPress} accessibilityLabel={accessibilityLabel}>
    <Box
      ref={ref}
      flex={1}
      width={width}
      minWidth={minWidth}
      pv={1}
      ph={0.5}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
    >
      <Icon name={iconName} color={iconColor} mb={0.25} />
      <Text.CaptionSmall color={textColor} numberOfLines={1} maxFontSizeMultiplier={BAR_MAX_SCALE}>
        {label}
      </Text.CaptionSmall>
    </Box>
  </Pressable>
);
