/*
 * Draws a label with optional icons on either side, in the colors of its variant. The parent
 * passes `isPressed`, which selects the color keys, so this component keeps no state. Row props
 * from the caller come last and can override the alignment and the opacity.
 */
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Box } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { Text } from '../text/Text';
import {
  getLinkBorderColor,
  getLinkColor,
  linkThemeConfig,
  type LinkVariant,
} from './linkThemeConfig';

export interface LinkNodeProps extends Omit<RowProps, 'children'> {
  label: string;
  variant?: LinkVariant | undefined;
  isDisabled?: boolean | undefined;
  iconLeft?: IconName | null | undefined;
  iconRight?: IconName | null | undefined;
  isPressed?: boolean | undefined;
}

/** The look of a link, without touch handling. */
export function LinkNode({
  label,
  variant = 'primary',
  isDisabled = false,
  iconLeft,
  iconRight,
  isPressed = false,
  ...row
}: LinkNodeProps) {
  const colors = linkThemeConfig[variant];
  // The label and both icons share this color, while the underline has its own.
  const color = colors[getLinkColor(isPressed)];
  // One icon on either side is enough to remove the underline, which is the bottom border of the
  // label's box.
  const hasIcon = Boolean(iconLeft || iconRight);
  return (
    <Row
      alignItems="center"
      opacity={isDisabled ? 'qz-utility-opacity-state-disabled' : 1}
      {...row}
    >
      {iconLeft && <Icon name={iconLeft} color={color} />}
      <Box flexShrink={1} bb={hasIcon ? 0 : 1} borderColor={colors[getLinkBorderColor(isPressed)]}>
        <Text.LabelSmall color={color} ml={iconLeft ? 1 : 0} mr={iconRight ? 1 : 0}>
          {label}
        </Text.LabelSmall>
      </Box>
      {iconRight && <Icon name={iconRight} color={color} />}
    </Row>
  );
}
