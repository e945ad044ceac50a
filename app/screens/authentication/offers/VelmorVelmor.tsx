/*
 * Draws a fixed picture in a space of 80 by 80 units and scales it to `size`. Later shapes cover
 * earlier ones, so the order matters: the phone comes first, then the book and the lines, and last
 * the round badge with its tick. At the default size of 160 a unit is 2 points wide, so a stroke
 * of 2 appears as 4.
 */
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

const INK = '#111111';
const PANEL = '#E7E2F2';

/** A picture of a phone that shows an open account book. Its colors are the same in dark mode. */
export const VelmorVelmor = ({ size = 160 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 80 80" fill="none">
    <Rect x={18} y={7} width={38} height={64} rx={6} fill="#FFFFFF" stroke={INK} strokeWidth={2} />
    <Rect x={23} y={16} width={28} height={24} rx={3} fill={PANEL} />
    <Path d="M33 12H41" stroke={INK} strokeWidth={2} strokeLinecap="round" />
    <Path
      d="M27 21.5C31 21.5 34.7 23.2 37 26C39.3 23.2 43 21.5 47 21.5V32.5C43 32.5 39.3 34.2 37 37C34.7 34.2 31 32.5 27 32.5Z"
      fill="#1B6932"
    />
    <Path d="M24 47H44M24 53H38M24 59H33" stroke={INK} strokeWidth={2} strokeLinecap="round" />
    <G>
      <Path d="M56 45.5V65A6 6 0 0 1 50 71H47A14 14 0 0 1 56 45.5Z" fill={INK} opacity={0.1} />
      <Circle cx={58} cy={57} r={14} fill="#FEE7E7" stroke={INK} strokeWidth={2} />
      <Path
        d="M52 57.5L56.5 62L64.5 53"
        stroke={INK}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  </Svg>
);
