import { createElement, type ReactNode } from 'react';
import { Svg } from 'react-native-svg';
import { Box } from '~/component-library/primitives/Box';
import { describeSurface } from './describeSurface';
import { getPictogramByName, type PictogramName } from './getPictogramByName';

export interface PictogramProps {
  name?: PictogramName | '';
  /** The width and height in px. */
  size?: number;
  /**
   * Shows the pictogram smaller, inside a circle that is `size` px wide. Has no effect on a custom
   * picture.
   */
  hasContainer?: boolean;
  /**
   * A custom picture, which is shown if there is no `name`. This is the picture itself, not a
   * boolean.
   */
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
