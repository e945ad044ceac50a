import { memo, type ComponentType } from 'react';
import { Path } from 'react-native-svg';
import { useTheme } from '~/component-library/theme/useTheme';

/** The path data for each color, on an 80 × 80 grid. */
interface Layers {
  white?: string;
  panel?: string;
  shadow?: string;
  accent?: string;
  ink?: string;
}

// Pictograms look the same in the light and the dark color scheme, so these colors are fixed. The
// theme's `gray800` is the same in both schemes, too.
const lavender = '#E7E2F2';
const paleRed = '#FEE7E7';

export function createPictogram(name: string, layers: Layers): ComponentType {
  const Pictogram = memo(() => {
    const ink = useTheme().color('gray800');
    return (
      <>
        {layers.white ? <Path d={layers.white} fill="white" fillRule="evenodd" /> : null}
        {layers.panel ? <Path d={layers.panel} fill={lavender} fillRule="evenodd" /> : null}
        {layers.shadow ? (
          <Path d={layers.shadow} fill={ink} fillOpacity="0.1" fillRule="evenodd" />
        ) : null}
        {layers.accent ? <Path d={layers.accent} fill={paleRed} fillRule="evenodd" /> : null}
        {layers.ink ? (
          <Path d={layers.ink} fill={ink} fillRule="evenodd" clipRule="evenodd" />
        ) : null}
      </>
    );
  });
  Pictogram.displayName = name;
  return Pictogram;
}
