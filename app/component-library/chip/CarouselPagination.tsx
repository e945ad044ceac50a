/*
 * Draws a centered row of dots that shows the current page of a carousel. Each dot is an inactive
 * circle with an active circle on top, whose opacity follows the shared `progress` value. Swiping
 * therefore fades the dots without rendering the row again. The whole row is hidden from screen
 * readers.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { useTheme } from '../theme/useTheme';
import { carouselPaginationVariantConfig } from './carouselPaginationVariantConfig';

/**
 * Repeats the parameter defaults of `CarouselPagination`, which does not read this object, so the
 * two have to be kept equal by hand.
 */
export const CarouselPaginationMetricsConfig = {
  defaults: ['variant', 'placement'],
  variant: 'primary',
  placement: 'screenCarousel',
} as const;

export interface CarouselPaginationProps {
  /** The pages of the carousel. Each has one dot. */
  data: readonly unknown[];
  /** The current page, counted from 0. Halfway between the second and the third page, it is 1.5. */
  progress: SharedValue<number>;
  variant?: keyof typeof carouselPaginationVariantConfig | undefined;
  /**
   * Affects only the space below the dots: `screenCarousel` adds bottom padding and `cardCarousel`
   * adds none.
   */
  placement?: 'screenCarousel' | 'cardCarousel' | undefined;
  mt?: number | undefined;
}

interface DotProps {
  index: number;
  progress: SharedValue<number>;
  colors: (typeof carouselPaginationVariantConfig)[keyof typeof carouselPaginationVariantConfig];
}

const SIZE = 8;

function Dot({ index, progress, colors }: DotProps) {
  const { color } = useTheme();
  // The opacity falls from 1 to 0 over a distance of one page. At a progress of 1.5, the dots 1
  // and 2 both get 0.5, and dot 0 would get -0.5, which is raised to 0.
  const active = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(progress.get() - index)),
  }));
  return (
    <Box
      width={SIZE}
      height={SIZE}
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={colors.inactive}
    >
      <Animated.View style={[styles.active, { backgroundColor: color(colors.active) }, active]} />
    </Box>
  );
}

export function CarouselPagination({
  data,
  progress,
  variant = 'primary',
  placement = 'screenCarousel',
  mt,
}: CarouselPaginationProps) {
  const colors = carouselPaginationVariantConfig[variant];
  return (
    <Box
      mt={mt}
      pt={1.5}
      pb={placement === 'screenCarousel' ? 3 : 0}
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <Row justifyContent="center" gap={1}>
        {data.map((_, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- dots have no identity besides their position
          <Dot key={index} index={index} progress={progress} colors={colors} />
        ))}
      </Row>
    </Box>
  );
}

const styles = StyleSheet.create({
  active: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
