import type { ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '~/component-library';
import type { FaceName } from './feedbackConstants';
import { getEmoji } from './getEmoji';

interface Props extends Pick<PressableProps, 'shadow' | 'accessibilityState'> {
  face: FaceName;
  onPress: (face: FaceName) => void;
  circleStyles?: ViewStyle | undefined;
}

export function Face({ face, onPress, circleStyles, ...circle }: Props) {
  const emoji = getEmoji(face);
  if (!emoji) return null;
  return (
    <Pressable
      width={64}
      height={64}
      m={1}
      p={1}
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor="qz-color-fill-default"
      shadow="large"
      style={circleStyles}
      accessibilityLabel={emoji.label}
      onPress={() => onPress(face)}
      {...circle}
    >
      <emoji.img size={32} />
    </Pressable>
  );
}
