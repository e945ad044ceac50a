/*
 * Draws a round video control as an icon over a dimmed backdrop, and keeps its touches from
 * reaching touch handlers on the views around it.
 */
import { StyleSheet } from 'react-native';
import { Box, Icon, Pressable, type IconName } from '~/component-library';

interface Props {
  onPress: () => void;
  accessibilityLabel: string;
  iconName: IconName;
  size?: number;
}

/**
 * The opacity sits on a separate backdrop layer, so the icon itself is not dimmed.
 */
const BACKDROP = [StyleSheet.absoluteFill, { opacity: 0.4 }];

export const VideoIconButton = ({ onPress, accessibilityLabel, iconName, size = 36 }: Props) => (
  <Box onTouchEnd={(event) => event.stopPropagation()}>
    <Box
      style={BACKDROP}
      backgroundColor="qz-color-fill-alwaysDark"
      borderRadius="qz-dimension-border-radius-round"
    />
    <Pressable p={1.5} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <Icon name={iconName} size={size} color="qz-color-icon-alwaysLight" />
    </Pressable>
  </Box>
);
