/*
 * Shows a strip with a centered label and an optional icon, in the colors of its variant. The
 * strip is built once and then placed in one of two containers, depending on whether the banner
 * can be pressed.
 */
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { LayoutProps } from '../styling/LayoutProps';
import { Text } from '../text/Text';
import { type BannerFixedVariant, bannerFixedVariantConfig } from './bannerFixedVariantConfig';

export interface BannerFixedProps
  extends
    LayoutProps,
    Pick<PressableProps, 'accessibilityLabel' | 'accessibilityHint' | 'testID' | 'onLayout'> {
  label: string;
  variant?: BannerFixedVariant | undefined;
  /** An icon at the right end. */
  indicator?: IconName | undefined;
  /**
   * If missing, the banner is not pressable and has the role `alert` instead of `button`.
   */
  onPress?: (() => void) | undefined;
}

/**
 * Names the same default variant as the parameter of `BannerFixed`, so change both together.
 */
export const BannerFixedMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

/** A full-width strip with a short status message. */
export function BannerFixed({
  label,
  variant = 'primary',
  indicator,
  onPress,
  ...outer
}: BannerFixedProps) {
  const colors = bannerFixedVariantConfig[variant];
  // With an indicator, the left padding grows to 3.75 and the right one shrinks to 1, which
  // offsets the room the icon takes and keeps the label near the middle.
  const strip = (
    <Row
      width="100%"
      alignItems="center"
      justifyContent="center"
      pv={1.5}
      pl={indicator ? 3.75 : 2}
      pr={indicator ? 1 : 2}
      backgroundColor={colors.background}
      bt={colors.topBorder ? 1 : 0}
      bb={colors.bottomBorder ? 1 : 0}
      borderColor={colors.bottomBorder ?? 'transparent'}
    >
      <Text.CaptionRegular weight="medium" align="center" color={colors.text} flex={1}>
        {label}
      </Text.CaptionRegular>
      {indicator && (
        <Row height={18} ml={0.5} alignItems="center">
          <Icon name={indicator} color={colors.icon} />
        </Row>
      )}
    </Row>
  );
  // `outer` is spread last in both cases, so layout, label and test id apply to the container, not
  // to the strip.
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress} {...outer}>
      {strip}
    </Pressable>
  ) : (
    <Box accessible accessibilityRole="alert" {...outer}>
      {strip}
    </Box>
  );
}
