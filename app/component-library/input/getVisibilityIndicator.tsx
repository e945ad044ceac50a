/*
 * Builds the button that shows or hides a password; its icon and label name what the next press
 * does, not the current state.
 */
import type { IndicatorOptions } from '../form/IndicatorOptions';
import { Icon } from '../icons/Icon';

export const getVisibilityIndicator = (
  isRevealed: boolean,
  onPress: () => void,
): IndicatorOptions => ({
  element: <Icon name={isRevealed ? 'visibilityOff' : 'visibility'} />,
  onPress,
  accessibilityLabel: isRevealed ? 'Hide password' : 'Show password',
});
