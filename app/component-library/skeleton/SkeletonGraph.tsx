/*
 * Draws two text bars and below them a rising triangle, either alone or with axes, depending on
 * `variant`. The boxes around the triangle are transparent: they add the pulse, while the triangle
 * brings its own color.
 */
import { Path, Svg } from 'react-native-svg';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { useTheme } from '../theme/useTheme';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonBox } from './SkeletonBox';

/** A triangle that rises from the bottom left to the top right, like a growing balance. */
const RisingArea = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height}>
    <Path
      d={`M0 ${height}H${width}V0Z`}
      fill={useTheme().color('qz-component-skeletonLoader-default')}
    />
  </Svg>
);

/**
 * Without a variant, the box is exactly as wide as the triangle, 295. With `a` it fills the width,
 * and its `flex-end` alignment moves the triangle to the right.
 */
interface Props extends BoxProps {
  /** `a` aligns the graph on the right, and `b` adds axes. */
  variant?: string | undefined;
}

/**
 * Keys for the five labels on the horizontal axis; they are not shown.
 */
const LABELS = ['first', 'second', 'third', 'fourth', 'fifth'];

/**
 * The strip at the bottom is itself a `SkeletonBar` that contains the labels, so their pulses
 * multiply: at the faintest point a label has an opacity of 0.4 × 0.4 = 0.16. The strip has a
 * subtler color, so that the labels stand out from it.
 */
const GraphWithAxes = () => (
  <>
    <Row mb={2.5} justifyContent="space-between">
      <Box>
        <SkeletonBar width={25} height={15} />
        <SkeletonBar width={25} height={15} mv={3.5} />
        <SkeletonBar width={25} height={15} />
      </Box>
      <SkeletonBox width={270} height={111} backgroundColor="transparent">
        <RisingArea width={270} height={111} />
      </SkeletonBox>
    </Row>
    <SkeletonBar
      width="100%"
      height={42}
      backgroundColor="qz-color-fill-subtle"
      ph={1.5}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
    >
      {LABELS.map((label) => (
        <SkeletonBar key={label} width={21} height={18} />
      ))}
    </SkeletonBar>
  </>
);

/** The placeholder for an area graph with a label and a value above it. */
export const SkeletonGraph = ({ variant, ...frame }: Props) => (
  <Box
    pt={3}
    ph={2}
    pb={2}
    backgroundColor="qz-color-fill-default"
    justifyContent="flex-start"
    width="100%"
    {...frame}
  >
    <Box mb={2.5}>
      <SkeletonBar width={60} height={16} mb={1.5} />
      <SkeletonBar width={96} height={24} />
    </Box>
    {variant === 'b' ? (
      <GraphWithAxes />
    ) : (
      <SkeletonBox
        width={variant === 'a' ? '100%' : 295}
        height={69}
        backgroundColor="transparent"
        alignItems="flex-end"
      >
        <RisingArea width={295} height={69} />
      </SkeletonBox>
    )}
  </Box>
);
