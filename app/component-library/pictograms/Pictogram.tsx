import { createElement, type ReactNode } from 'react';
import { Svg } from 'react-native-svg';
import { Box } from '~/component-library/primitives/Box';
import { describeSurface } from './describeSurface';
import { getPictogramByName, type PictogramName } from './getPictogramByName';

export interface PictogramProps {
  name?: PictogramName | '';
  /** The edge of the square in px. */
  size?: number;
  /** Sets a named pictogram into a round container of that size. */
  hasContainer?: boolean;
  /** A picture to frame instead of a named one: the node itself. */
  isCustomPicto?: ReactNode;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function Pictogram({
  name,
  size = 80,
  hasContainer = false,
  isCustomPicto,
  accessibilityLabel,
  accessibilityHint,
}: PictogramProps) {
  if (!name) {
    return (
      <Box
        width={size}
        height={size}
        alignItems="center"
        justifyContent="center"
        accessible={Boolean(accessibilityLabel)}
        accessibilityElementsHidden={!accessibilityLabel}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityRole="image"
      >
        {isCustomPicto}
      </Box>
    );
  }

  const drawing = getPictogramByName(name);
  if (!drawing) return null;

  const drawnSize = hasContainer ? size * 0.7 : size;
  const surface = (
    <Svg
      width={drawnSize}
      height={drawnSize}
      viewBox="0 0 80 80"
      fill="none"
      {...describeSurface(accessibilityLabel, accessibilityHint)}
    >
      {createElement(drawing)}
    </Svg>
  );
  if (!hasContainer) return surface;

  return (
    <Box
      width={size}
      height={size}
      backgroundColor="qz-color-fill-accent"
      borderRadius="qz-dimension-border-radius-round"
      alignItems="center"
      justifyContent="center"
    >
      {surface}
    </Box>
  );
}
