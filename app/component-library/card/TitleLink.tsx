/*
 * Draws an underlined label, with an optional close icon, inside a `Pressable` that has the link
 * role. The press handler and accessibility texts go straight through to that `Pressable`, which
 * reports back whether it is pressed so that the colors can follow.
 */
import { Icon } from '../icons/Icon';
import { linkThemeConfig } from '../link/linkThemeConfig';
import { Pressable } from '../pressable/Pressable';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';

interface Props {
  label: string;
  isOnDark: boolean;
  hasCloseIcon?: boolean | undefined;
  ml: number;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

// Enlarges the touch area, because a line of text is too small for a finger.
const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

/** The small link at the end of a card's title. */
export function TitleLink({ label, isOnDark, hasCloseIcon = false, ml, ...pressable }: Props) {
  // Picks the pair of idle and pressed colors once, by background.
  const colors = linkThemeConfig[isOnDark ? 'primaryOnDark' : 'primary'];
  return (
    <Pressable
      accessibilityRole="link"
      pressedStyle="custom"
      hitSlop={HIT_SLOP}
      ml={ml}
      {...pressable}
    >
      {({ isPressed }) => {
        // The underline, label and icon share this one color, so they change together during a
        // press.
        const color = isPressed ? colors.pressedLabelColor : colors.defaultLabelColor;
        return (
          <Row alignItems="center">
            <Row bb={1} borderColor={color}>
              <Text.LabelSmall color={color}>{label}</Text.LabelSmall>
            </Row>
            {hasCloseIcon && <Icon name="close" size={16} color={color} ml={0.5} />}
          </Row>
        );
      }}
    </Pressable>
  );
}
