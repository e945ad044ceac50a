import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Link } from '../link/Link';
import { Pressable } from '../pressable/Pressable';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import { generateDecoratedText } from '../text/generateDecoratedText';
import { Text } from '../text/Text';
import { ThemeProvider } from '../theme/ThemeProvider';
import { type BannerInlineVariant, bannerInlineVariantConfig } from './bannerInlineVariantConfig';

export interface BannerInlineProps extends Omit<BoxProps, 'children'> {
  /**
   * Words in braces get their own style. For example, `{Done:, {weight: medium}}` shows "Done:" in
   * medium weight.
   */
  body: string;
  title?: string | null | undefined;
  variant?: BannerInlineVariant | undefined;
  icon?: IconName | { name: IconName; accessibilityLabel?: string | undefined } | null | undefined;
  /** A link below the body. */
  link?:
    | { label: string; onPress: () => void; accessibilityLabel?: string | undefined }
    | null
    | undefined;
  isDismissible?: boolean | undefined;
  /** Called when the user dismisses the banner. The caller must then hide it. */
  dismissOnPress?: (() => void) | undefined;
  hasLoader?: boolean | undefined;
}

const LIGHT = { colorScheme: 'light' } as const;

/** A message in a box, placed among the content of a screen. */
export function BannerInline({
  body,
  title,
  variant = 'primary',
  icon,
  link,
  isDismissible = false,
  dismissOnPress,
  hasLoader = false,
  ...box
}: BannerInlineProps) {
  const { background, border, isAlwaysLight } = bannerInlineVariantConfig[variant];
  const leading = typeof icon === 'string' ? { name: icon } : icon;
  return (
    <Box {...box}>
      <ThemeProvider theme={isAlwaysLight ? LIGHT : undefined}>
        <Row
          p={2}
          gap={2}
          b={1}
          borderColor={border}
          backgroundColor={background}
          borderRadius="qz-dimension-border-radius-medium"
          alignItems="flex-start"
        >
          {hasLoader ? (
            <Box width={24} height={24} alignItems="center" justifyContent="center">
              <Spinner size="small" />
            </Box>
          ) : (
            leading && <Icon {...leading} />
          )}
          {/* The padding aligns a single line of text with the icon. */}
          <Box flex={1} gap={0.5} pv={0.25}>
            {Boolean(title) && <Text.LabelSmall>{title}</Text.LabelSmall>}
            <Text.ParagraphRegular>{generateDecoratedText(body)}</Text.ParagraphRegular>
            {link && (
              <Row mt={0.5}>
                <Link {...link} />
              </Row>
            )}
          </Box>
          {isDismissible && (
            <Pressable accessibilityLabel="Dismiss message" hitSlop={12} onPress={dismissOnPress}>
              <Icon name="close" />
            </Pressable>
          )}
        </Row>
      </ThemeProvider>
    </Box>
  );
}
