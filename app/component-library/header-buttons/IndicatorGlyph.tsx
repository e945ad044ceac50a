/*
 * Picks the drawing for an indicator type. Some types map to a named icon, others are drawn from
 * an SVG path, and the loader is a spinner. The caller provides the surrounding box and any
 * rotation, so the arrow and the chevron are both drawn pointing right.
 */
import Svg, { Path } from 'react-native-svg';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Spinner } from '../spinner/Spinner';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';

export type IndicatorType =
  | 'chevron'
  | 'gear'
  | 'clear'
  | 'selected'
  | 'loader'
  | 'info'
  | 'plus'
  | 'arrow'
  | 'x'
  | 'placeholder';

/**
 * Types without an entry either have their own case in the switch or, like `chevron`, use its
 * default.
 */
const ICONS: Partial<Record<IndicatorType, { name: IconName; size?: number }>> = {
  clear: { name: 'cancel' },
  selected: { name: 'check' },
  info: { name: 'info' },
  plus: { name: 'add', size: 16 },
};

const PATHS = {
  gear: 'M14.647 4.081a.724 .724 0 0 0 1.08 .448c2.439 -1.485 5.23 1.305 3.745 3.744a.724 .724 0 0 0 .447 1.08c2.775 .673 2.775 4.62 0 5.294a.724 .724 0 0 0 -.448 1.08c1.485 2.439 -1.305 5.23 -3.744 3.745a.724 .724 0 0 0 -1.08 .447c-.673 2.775 -4.62 2.775 -5.294 0a.724 .724 0 0 0 -1.08 -.448c-2.439 1.485 -5.23 -1.305 -3.745 -3.744a.724 .724 0 0 0 -.447 -1.08c-2.775 -.673 -2.775 -4.62 0 -5.294a.724 .724 0 0 0 .448 -1.08c-1.485 -2.439 1.305 -5.23 3.744 -3.745a.722 .722 0 0 0 1.08 -.447c.673 -2.775 4.62 -2.775 5.294 0zm-2.647 4.919a3 3 0 1 0 0 6a3 3 0 0 0 0 -6',
  arrow: 'M9 12H15M12 9L15 12L12 15',
  x: 'M8.74 7.5L12 10.76L15.26 7.5L16.5 8.74L13.24 12L16.5 15.26L15.26 16.5L12 13.24L8.74 16.5L7.5 15.26L10.76 12L7.5 8.74Z',
};

interface Props {
  type: IndicatorType;
  color: ColorName;
}

export function IndicatorGlyph({ type, color }: Props) {
  // Paths need the resolved color, while `Icon` takes the color's name. The hook runs before the
  // switch, so that it is called on every render, whatever the type.
  const ink = useTheme().color(color);
  switch (type) {
    case 'placeholder':
      return null;
    case 'loader':
      return <Spinner size="small" />;
    case 'arrow':
      return (
        <Svg width={24} height={24} viewBox="0 0 24 24">
          <Path d={PATHS.arrow} fill="none" stroke={ink} strokeWidth={2} strokeLinecap="round" />
        </Svg>
      );
    // Both paths use a grid of 24 units. The gear is shown at 16 px, so it shrinks to two thirds,
    // while the x keeps its full size.
    case 'gear':
    case 'x': {
      const size = type === 'gear' ? 16 : 24;
      return (
        <Svg width={size} height={size} viewBox="0 0 24 24">
          <Path d={PATHS[type]} fill={ink} />
        </Svg>
      );
    }
    // The spread comes after the default name and replaces it: `plus` becomes `add` at size 16.
    // For `chevron` the lookup gives undefined, which spreads to nothing, so `chevronRight` stays.
    default:
      return <Icon name="chevronRight" {...ICONS[type]} color={color} />;
  }
}
