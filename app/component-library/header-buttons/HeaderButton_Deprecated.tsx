/*
 * Renders a text button for headers, plus a ready-made one for skipping. The base button supplies
 * spacing and touch area; this layer adds the label and the disabled state.
 */
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { BaseButton_Deprecated } from './BaseButton_Deprecated';

export interface HeaderButtonProps {
  label: string;
  onPress?: () => void;
  color?: ColorName;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const DISABLED = { opacity: 0.6 };

/**
 * Disabling does three things: it drops the press handler, reports the state to screen readers,
 * and fades the label to 60 %. The button itself stays in place, so the header keeps its layout.
 */
export const HeaderButton_Deprecated = ({
  label,
  onPress,
  color,
  disabled = false,
  ...press
}: HeaderButtonProps) => (
  <BaseButton_Deprecated
    {...press}
    accessibilityState={{ disabled }}
    onPress={disabled ? undefined : onPress}
  >
    <Text.LabelRegular weight="regular" color={color} style={disabled ? DISABLED : undefined}>
      {label}
    </Text.LabelRegular>
  </BaseButton_Deprecated>
);

export const SkipButton_Deprecated = ({
  color = 'qz-color-text-default',
  onPress,
}: Pick<HeaderButtonProps, 'color' | 'onPress'>) => (
  <HeaderButton_Deprecated label="Skip" color={color} onPress={onPress} />
);
