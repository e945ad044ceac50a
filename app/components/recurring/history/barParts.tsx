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
  // Lets a long label extend beyond its bar, up to the neighboring labels.
  <Box mh={-0.25} mb={outlier ? 1.5 : 0.5}>
    <Text.CaptionRegular
      align="center"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      // Ignores the user's text size, because the columns do not become wider with larger text.
      allowFontScaling={false}
    >
      {text}
    </Text.CaptionRegular>
  </Box>
);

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

const disc = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** Marks a bar that is too high for the chart. */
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
