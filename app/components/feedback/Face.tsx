/*
 * Draws one face of the feedback choice as a round button and reports its name when pressed. The
 * picture and the accessibility label both come from `getEmoji`.
 */
import type { ViewStyle } from 'react-native';
import { Pressable, type PressableProps, useMediaQueries } from '~/component-library';
import type { FaceName } from './feedbackConstants';
import { getEmoji } from './getEmoji';

interface Props extends Pick<PressableProps, 'shadow' | 'accessibilityState'> {
  face: FaceName;
  onPress: (face: FaceName) => void;
  circleStyles?: ViewStyle | undefined;
}

/**
 * `circle` holds the optional shadow and accessibility state. It is spread last, so a shadow from
 * the caller replaces "large".
 */
export function Face({ face, onPress, circleStyles, ...circle }: Props) {
  const emoji = getEmoji(face);
  // Lets all four faces fit next to each other on the narrowest screen.
  const margin = useMediaQueries().mediaWidth === 'small' ? 0.5 : 1;
  // Must stay below the hook call, because React needs the same hooks in each render.
  if (!emoji) return null;
  return (
    <Pressable
      width={64}
      height={64}
      m={margin}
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
