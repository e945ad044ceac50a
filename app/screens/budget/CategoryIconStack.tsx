/*
 * Draws a row of overlapping round category icons, optionally followed by a circle with a count.
 * The row is hidden from screen readers, so the surrounding element has to carry the label.
 */
import { Box, type ColorName, CVColor, IconContained, Row, Text } from '~/component-library';

interface Props {
  icons: readonly { iconType: string; iconColor: string }[];
  /** Text in an extra circle at the end, for example `+2`. */
  count?: string | undefined;
  fill: ColorName;
}

/**
 * Shared by the icon circles and the count circle. The negative right margin makes neighbours
 * overlap. The count circle replaces the fixed width with a minimum of 32, so a longer text widens
 * it.
 */
const DISC = {
  width: 32,
  height: 32,
  b: 2,
  borderColor: 'qz-component-badge-border',
  borderRadius: 'qz-dimension-border-radius-round',
  alignItems: 'center',
  justifyContent: 'center',
  mr: -1.5,
} as const;

export const CategoryIconStack = ({ icons, count, fill }: Props) => (
  <Row accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
    {icons.map(({ iconType, iconColor }, index) => (
      <Box key={index} {...DISC} backgroundColor={fill}>
        <IconContained
          name={iconType}
          size={30}
          variant="spendingCategory"
          containerColor={CVColor.render(iconColor)}
        />
      </Box>
    ))}
    {count !== undefined && (
      <Box {...DISC} width={undefined} minWidth={32} backgroundColor="qz-color-fill-subtle">
        <Text.CaptionRegular weight="demibold" align="center" whiteSpace="nowrap">
          {count}
        </Text.CaptionRegular>
      </Box>
    )}
  </Row>
);
