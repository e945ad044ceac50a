/*
 * Lays out an onboarding page's top block: an optional picture across the full screen width, then
 * a heading, a description and a badge in a padded column. Screen measurements from
 * `useMediaQueries` set the picture's size and offset and the description's text style, while the
 * props fill in the content.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { baseUnit, Box, Row, Text, useMediaQueries, type BoxProps } from '~/component-library';

interface Props {
  scene?: ImageSourcePropType;
  title: ReactNode;
  description?: ReactNode;
  badge?: ReactNode;
  badgeLocation?: 'above' | 'below';
  textAlign?: 'left' | 'center' | 'right';
  alignItems?: BoxProps['alignItems'];
  titleProps?: ComponentProps<typeof Text.HeadingRegular>;
  imageProps?: Partial<ImageProps>;
  /** Whether the user is in the test cohort that sees the picture 62 px lower. */
  isTestCohort?: boolean;
}

export function OnboardingHeader({
  scene,
  title,
  description,
  badge,
  badgeLocation = 'below',
  textAlign = 'left',
  alignItems,
  titleProps,
  imageProps,
  isTestCohort = false,
}: Props) {
  const { screenWidth, isSmallScreen, mediaWidth } = useMediaQueries();
  const Description = mediaWidth === 'small' ? Text.ParagraphRegular : Text.ParagraphLarge;
  // The height keeps a 375 by 398 picture in proportion, so a 390 px wide screen gives about 414
  // px. The negative margin pulls the whole block up, whereas `top` moves the picture without
  // moving the text below it.
  const sceneStyle = {
    width: screenWidth,
    height: (screenWidth * 398) / 375,
    marginTop: (isSmallScreen ? -26 : -20) * baseUnit,
    top: isTestCohort ? 62 : 0,
  };

  // A `style` inside `imageProps` replaces `sceneStyle` completely, because it is spread last. For
  // the title it is the reverse: `textAlign` beats an `align` in `titleProps`.
  return (
    <Box mb={1.5}>
      {scene ? <Image source={scene} style={sceneStyle} {...imageProps} /> : null}
      <Box mh={3} alignItems={alignItems}>
        <Text.HeadingRegular accessibilityRole="header" {...titleProps} align={textAlign}>
          {title}
        </Text.HeadingRegular>
        {badge && badgeLocation === 'above' ? <Row mt={2}>{badge}</Row> : null}
        {description ? (
          <Description mt={1.5} align={textAlign} color="qz-color-text-subtle">
            {description}
          </Description>
        ) : null}
        {badge && badgeLocation === 'below' ? <Row mt={3}>{badge}</Row> : null}
      </Box>
    </Box>
  );
}
