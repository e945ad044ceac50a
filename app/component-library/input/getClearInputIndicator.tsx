import type { IndicatorOptions } from '../form/IndicatorOptions';
import { Icon } from '../icons/Icon';

interface Options {
  disabled?: boolean | undefined;
  onPress: () => void;
  /** The label of the field, for screen readers. */
  label?: string | undefined;
}

/** Returns the button at the end of a field that clears it. */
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
