import { type ReactNode, useId } from 'react';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import { Box } from '~/component-library';
import type { RingGeometry } from './useRingGeometry';

/** A circle on the ring's line, which starts at twelve o'clock. */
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

/** In the browser all drawings share their ids, those of covered screens too. */
export const useMaskId = (name: string): string => `${name}${useId().replace(/\W/g, '')}`;

/** Shows all of the ring but the hole that it is given. */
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
  /** Lies over the drawing. */
  overlay?: ReactNode;
  children?: ReactNode;
}

export function RingFrame({ geometry, drawing, overlay, children }: FrameProps) {
  const { size, resolvedHeight, topOffset, ringTextPadding } = geometry;
  return (
    <Box width={size} height={resolvedHeight}>
      {/* Apart from the centre, whose words a picture's name would hide. */}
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
