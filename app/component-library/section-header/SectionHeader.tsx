import type { TextStyle } from 'react-native';
import { useTextScale } from '../form/useTextScale';
import { Icon } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { Row, type RowProps } from '../primitives/Row';
import { Text } from '../text/Text';
import { sectionHeaderVariantConfig } from './sectionHeaderVariantConfig';

export const SectionHeaderMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

export interface SectionHeaderProps extends Omit<RowProps, 'children'> {
  label?: string | undefined;
  /** Shown on the right. */
  description?: string | null | undefined;
  variant?: keyof typeof sectionHeaderVariantConfig | undefined;
  /** Shows an info icon if there is no description. */
  hasIcon?: boolean | undefined;
  onPress?: (() => void) | null | undefined;
}

// Shortens a long label instead of the description next to it, which often is an amount.
const LABEL: TextStyle = { flexShrink: 1 };
const DESCRIPTION: TextStyle = { flexShrink: 0, maxWidth: '70%' };
const OWN_LINE: TextStyle = { flexShrink: 1 };

// Enlarges the touch area, because the header is only 40 px high. The area grows only at the
// bottom, because a card's edge would often cut it off at the top.
const HIT_SLOP = { bottom: 4 };

/** The strip with the name of a section, in a list or at the top of a card. */
export function SectionHeader({
  label,
  description,
  variant = 'primary',
  hasIcon = false,
  onPress,
  accessibilityLabel = `Press for more information on the ${label} section`,
  accessibilityHint,
  testID,
  ...outer
}: SectionHeaderProps) {
  const colors = sectionHeaderVariantConfig[variant];
  const { isLarge } = useTextScale();
  const strip = (
    <Row
      alignItems="center"
      justifyContent="space-between"
      wrap={isLarge}
      columnGap={1.5}
      ph={2.5}
      pv={hasIcon ? 1 : 1.5}
      backgroundColor={colors.background}
      {...outer}
    >
      <Text.CaptionRegular
        weight="medium"
        color={colors.label}
        numberOfLines={1}
        accessibilityRole="header"
        style={LABEL}
      >
        {label}
      </Text.CaptionRegular>
      {description ? (
        <Text.CaptionRegular
          color={colors.description}
          numberOfLines={1}
          align="right"
          style={isLarge ? OWN_LINE : DESCRIPTION}
        >
          {description}
        </Text.CaptionRegular>
      ) : (
        hasIcon && <Icon name="info" color={colors.icon} />
      )}
    </Row>
  );
  if (!onPress) return strip;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      testID={testID}
      hitSlop={HIT_SLOP}
      onPress={onPress}
    >
      {strip}
    </Pressable>
  );
}
