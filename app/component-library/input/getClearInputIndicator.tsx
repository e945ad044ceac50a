import type { IndicatorOptions } from '../form/IndicatorOptions';
import { Icon } from '../icons/Icon';

interface Options {
  disabled?: boolean | undefined;
  onPress: () => void;
  /** The label of the field, for screen readers. */
  label?: string | undefined;
}

/** Returns a button for the end of a field. Pressing it clears the field. */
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
