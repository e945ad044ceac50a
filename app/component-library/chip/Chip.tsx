/*
 * Draws a rounded label with an optional icon or logo before it and an optional icon after it.
 * `Chip` chooses the outer element, a button if `onPress` is set and otherwise a plain box with
 * the text role. `ChipContent` draws the same inside for both, with colors looked up by variant.
 */
import type { PressableProps } from '../pressable/Pressable';
import { Pressable } from '../pressable/Pressable';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { LayoutProps } from '../styling/LayoutProps';
import { Text } from '../text/Text';
import { ChipLogo, type ChipLogoProps } from './ChipLogo';
import { type ChipVariant, chipVariantConfig } from './chipVariantConfig';

export const ChipMetricsConfig = { defaults: ['variant'], variant: 'secondary' } as const;

/**
 * A chip has either a left icon or a logo. Setting both is a type error, because each form allows
 * only `undefined` for the other.
 */
type Leading =
  | { iconLeft?: IconName | null | undefined; logo?: undefined }
  | { iconLeft?: undefined; logo?: ChipLogoProps | null | undefined };

export type ChipProps = LayoutProps &
  Leading & {
    label?: string | undefined;
    variant?: ChipVariant | undefined;
    iconRight?: IconName | null | undefined;
    /**
     * Null or undefined makes the chip plain text for screen readers, not a disabled button.
     */
    onPress?: (() => void) | null | undefined;
    /**
     * Tells screen readers that the chip is selected, but does not change its colors. Choose the
     * colors with `variant`.
     */
    isSelected?: boolean | undefined;
    strikethrough?: boolean | undefined;
    accessibilityLabel?: string | undefined;
    accessibilityHint?: string | undefined;
    testID?: string | undefined;
    hitSlop?: PressableProps['hitSlop'];
  };

const ICON_SIZE = 18;

// Enlarges the touch area, because a chip is only 34 px high.
const HIT_SLOP = { top: 5, bottom: 5 };

/**
 * Receives all props of the chip but reads only those that affect the inside. A logo gets less
 * padding on its left than an icon or a label, and the label gets padding only on sides that have
 * a neighbor.
 */
function ChipContent({
  label,
  variant = 'secondary',
  iconLeft,
  logo,
  iconRight,
  strikethrough,
}: ChipProps) {
  const colors = chipVariantConfig[variant];
  return (
    <Row
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={colors.background}
      pl={logo ? 1 : 1.5}
      pr={1.5}
      pv={0.875}
    >
      {logo ? (
        <ChipLogo {...logo} />
      ) : (
        iconLeft && <Icon name={iconLeft} size={ICON_SIZE} color={colors.icon} flexShrink={0} />
      )}
      {Boolean(label) && (
        <Text.LabelSmall
          align="center"
          color={colors.text}
          pl={logo || iconLeft ? 0.5 : undefined}
          pr={iconRight ? 0.5 : undefined}
          decoration={strikethrough ? 'line-through' : undefined}
          style={SHRINKING}
        >
          {label}
        </Text.LabelSmall>
      )}
      {iconRight && <Icon name={iconRight} size={ICON_SIZE} color={colors.icon} flexShrink={0} />}
    </Row>
  );
}

/**
 * Lets a long label give way when space is short, while the icons keep their size through
 * `flexShrink={0}`.
 */
const SHRINKING = { flexShrink: 1 } as const;

/** A small rounded label, for example a status, a tag or an option. */
export function Chip(props: ChipProps) {
  // Takes out the props that `ChipContent` handles, so that `outer` holds only what belongs on the
  // outer element, such as layout, test ID and accessibility texts. `hitSlop` is taken out too,
  // because the plain box must not receive it.
  const {
    label: _label,
    variant: _variant,
    iconLeft: _iconLeft,
    logo: _logo,
    iconRight: _iconRight,
    strikethrough: _strikethrough,
    onPress,
    isSelected,
    hitSlop = HIT_SLOP,
    ...outer
  } = props;
  const accessibilityState = { selected: isSelected };
  const content = <ChipContent {...props} />;
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityState={accessibilityState}
      onPress={onPress}
      hitSlop={hitSlop}
      {...outer}
    >
      {content}
    </Pressable>
  ) : (
    <Box accessibilityRole="text" accessibilityState={accessibilityState} {...outer}>
      {content}
    </Box>
  );
}
