/*
 * Draws the small parts that go with a bar in a chart: a caption, a label laid over the bar, and a
 * round arrow badge. All three are stateless and take their colors from the caller. The label and
 * the badge are positioned absolutely, so they take up no space in the layout and depend on the
 * box they are placed in.
 */
import { Arrow_Deprecated, Box, type ColorName, Text } from '~/component-library';

interface LabelProps {
  text: string;
  color: ColorName;
}

export const OuterLabel = ({
  text,
  color,
  outlier = false,
}: LabelProps & { outlier?: boolean }) => (
  <Text.CaptionRegular
    align="center"
    color={color}
    numberOfLines={1}
    // The columns don't grow with the text size.
    allowFontScaling={false}
    mh={-0.5}
    mb={outlier ? 1.5 : 0.5}
  >
    {text}
  </Text.CaptionRegular>
);

/**
 * The label spans the full width of its parent and is pinned to the top edge if `negative` is set,
 * otherwise to the bottom edge.
 */
export const InnerLabel = ({ text, color, negative }: LabelProps & { negative?: boolean }) => (
  <Box position="absolute" left={0} right={0} {...(negative ? { top: 0 } : { bottom: 0 })}>
    <Text.CaptionSmall size={8} weight="medium" align="center" color={color}>
      {text}
    </Text.CaptionSmall>
  </Box>
);

interface OutlierColors {
  background: ColorName;
  border?: ColorName | undefined;
  arrow?: ColorName | undefined;
}

/**
 * A radius of half the size makes the box a circle. `as const` keeps 'center' a literal type, so
 * the result can be spread into the props of a `Box`.
 */
const disc = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** Marks a bar that goes on above the chart. */
export const Outlier = ({ colors: { background, border, arrow } }: { colors: OutlierColors }) => (
  <Box
    {...disc(border ? 22 : 18)}
    position="absolute"
    top={border ? -11 : -9}
    alignSelf="center"
    backgroundColor={border ?? 'white'}
  >
    <Box {...disc(18)} backgroundColor={background}>
      <Arrow_Deprecated direction="up" type="short" color={arrow ?? 'white'} />
    </Box>
  </Box>
);
