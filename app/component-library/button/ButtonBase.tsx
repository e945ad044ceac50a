/*
 * Draws what is inside a button, with colors from the theme entry that the caller chose and sizes
 * from the metrics tables. While loading, a spinner takes the place of all other content;
 * otherwise the row holds an optional left icon, a label and an optional right icon.
 */
import { Icon, type IconProps } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import { buttonIconSize, type ButtonSize, buttonSpinnerPadding } from './buttonMetrics';
import { type ButtonColors, getIconColor, getLabelColor } from './buttonThemeConfig';
import { Label } from './Label';

export interface ButtonContentProps {
  isLoading?: boolean | undefined;
  /** An icon name, or `IconProps` if the icon needs a color of its own. */
  iconLeft?: IconName | IconProps | null | undefined;
  /**
   * Accepts just a name, so this icon takes its color from the button.
   */
  iconRight?: IconName | null | undefined;
  /**
   * An empty label is left out, along with its row.
   */
  label?: string | undefined;
  size?: ButtonSize | undefined;
}

interface Props extends ButtonContentProps {
  buttonConfig: ButtonColors;
  /**
   * `Button` passes false here while it is blocked, even if a finger is still down.
   */
  isPressed: boolean;
}

/** The content of a button: icons and a label, or a spinner while the button is loading. */
export function ButtonBase({
  isLoading = false,
  iconLeft,
  iconRight,
  label,
  size = 'large',
  buttonConfig,
  isPressed,
}: Props) {
  // With the label gone, side padding gives the button its width: 4.5 units, or 36 px, on each
  // side of the spinner for `large`, on top of the padding of the button itself.
  if (isLoading) {
    return (
      <Row justifyContent="center" alignItems="center" ph={buttonSpinnerPadding[size]}>
        <Spinner size="small" variant={buttonConfig.spinnerVariant} />
      </Row>
    );
  }

  const iconColor = buttonConfig[getIconColor(isPressed)];
  // Set after the spread of an `IconProps` object, so the button's size wins over a size in that
  // object, while the object keeps its own color.
  const iconSize = buttonIconSize[size];
  return (
    <Row justifyContent="center" alignItems="center" maxWidth="100%">
      {typeof iconLeft === 'string' && (
        <Icon name={iconLeft} color={iconColor} size={iconSize} mr={0.5} />
      )}
      {iconLeft != null && typeof iconLeft === 'object' && (
        <Icon {...iconLeft} size={iconSize} mr={1} />
      )}
      {Boolean(label) && (
        <Row flexShrink={1}>
          <Label
            textColor={buttonConfig[getLabelColor(isPressed)]}
            size={size}
            label={label as string}
          />
        </Row>
      )}
      {iconRight != null && <Icon name={iconRight} color={iconColor} size={iconSize} ml={0.5} />}
    </Row>
  );
}
