import type { IndicatorOptions } from '../form/IndicatorOptions';
import { Icon } from '../icons/Icon';

interface Options {
  disabled?: boolean | undefined;
  onPress: () => void;
  /** Names the field to people who can't see it. */
  label?: string | undefined;
}

/** The control at the end of a field that empties it. */
export const getClearInputIndicator = ({
  disabled,
  onPress,
  label,
}: Options): IndicatorOptions => ({
  element: <Icon name="close" size={24} color={disabled ? 'gray300' : undefined} />,
  onPress,
  accessibilityLabel: label ? `Clear ${label} input` : 'Clear input',
  accessibilityHint: 'Press this icon to clear the input',
});
