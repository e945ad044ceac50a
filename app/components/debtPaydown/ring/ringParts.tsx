import { type ReactNode, useId } from 'react';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import { Box } from '~/component-library';
import type { RingGeometry } from './useRingGeometry';

/** Returns the props of a circle that runs along the ring, starting at the top. */
export const getCircleProps = ({
  midPoint,
  radius,
  strokeWidth,
  defaultRotation,
}: RingGeometry) => ({
  cx: midPoint,
  cy: midPoint,
  r: radius,
  strokeWidth,
  fill: 'none',
  transform: `rotate(${defaultRotation} ${midPoint} ${midPoint})`,
});

/**
 * Returns a unique id for an SVG mask. If two drawings shared an id, a browser could apply the
 * wrong mask.
 */
export const useMaskId = (name: string): string => `${name}${useId().replace(/\W/g, '')}`;

/** A mask that cuts the black shapes in `children` out of the ring. */
export function RingMask({
  id,
  geometry,
  children,
}: {
  id: string;
  geometry: RingGeometry;
  children: ReactNode;
}) {
  const area = {
    x: 0,
    y: -geometry.topOffset,
    width: geometry.size,
    height: geometry.resolvedHeight,
  };
  return (
    <Defs>
      <Mask id={id} maskUnits="userSpaceOnUse" {...area}>
        <Rect {...area} fill="white" />
        {children}
      </Mask>
    </Defs>
  );
}

interface FrameProps {
  geometry: RingGeometry;
  drawing: ReactNode;
  /** Rendered on top of the drawing, for example the icon in the badge of a complete ring. */
  overlay?: ReactNode;
  children?: ReactNode;
}

export function RingFrame({ geometry, drawing, overlay, children }: FrameProps) {
  const { size, resolvedHeight, topOffset, ringTextPadding } = geometry;
  return (
    <Box width={size} height={resolvedHeight}>
      {/* Excludes the ring's text from the image, because screen readers read only an image's
          label. */}
      <Box
        accessible
        accessibilityRole="image"
        accessibilityLabel="Displays your debt paydown progress"
      >
        <Svg
          width={size}
          height={resolvedHeight}
          viewBox={`0 ${-topOffset} ${size} ${resolvedHeight}`}
        >
          {drawing}
        </Svg>
      </Box>
      {overlay}
      <Box
        position="absolute"
        top={topOffset}
        bottom={0}
        left={0}
        right={0}
        p={ringTextPadding / 8}
        alignItems="center"
        justifyContent="center"
      >
        {children}
      </Box>
    </Box>
  );
}
