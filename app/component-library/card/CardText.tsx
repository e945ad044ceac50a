/*
 * Stacks up to three texts of a card, with an optional chevron at the end of the row. Missing
 * texts are left out, and `useIsOnDark` decides whether the colors suit a dark background.
 */
import { Icon } from '../icons/Icon';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { CardVariant } from './containerVariantConfig';
import { useIsOnDark } from './useIsOnDark';

export interface CardTextProps {
  headline?: string | undefined;
  /** Usually an amount. */
  largeValue?: string | undefined;
  description?: string | undefined;
  hasChevron?: boolean | undefined;
  variant?: CardVariant | undefined;
}

export function CardText({
  headline,
  largeValue,
  description,
  hasChevron = false,
  variant,
}: CardTextProps) {
  const isOnDark = useIsOnDark(variant);
  const color = isOnDark ? 'qz-color-text-alwaysLight' : undefined;
  // With a chevron, the padding at the end moves from the text box to the row, so that the icon
  // gets the outer space. Each text adds a top margin only if another stands above it: a
  // description alone gets 0, but 1 below a headline or a large value.
  return (
    <Row alignItems="center" pr={hasChevron ? 2 : 0}>
      <Box flex={1} pv={2.5} pl={2.5} pr={hasChevron ? 0 : 2.5}>
        {headline && (
          <Text.LabelRegular weight="demibold" color={color}>
            {headline}
          </Text.LabelRegular>
        )}
        {largeValue && (
          <Text.HeadingSmall color={color} mt={headline ? 1 : 0}>
            {largeValue}
          </Text.HeadingSmall>
        )}
        {description && (
          <Text.ParagraphRegular
            color={isOnDark ? 'qz-color-text-alwaysLight-subtle' : 'qz-color-text-subtle'}
            mt={headline || largeValue ? 1 : 0}
          >
            {description}
          </Text.ParagraphRegular>
        )}
      </Box>
      {hasChevron && (
        <Icon
          name="chevronRight"
          ml={1}
          color={isOnDark ? 'qz-color-icon-alwaysLight' : undefined}
        />
      )}
    </Row>
  );
}
