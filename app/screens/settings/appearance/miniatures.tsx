/*
 * Draws small phone screens from one shared layout and two palettes. The system variant lays the
 * light drawing over the dark one and clips it to the left half, 33 of 66 units; an inner box
 * keeps the full width so that the light drawing is cut, not squeezed.
 */
import Svg, { Circle, Rect } from 'react-native-svg';
import { Box } from '~/component-library';

const [WIDTH, HEIGHT] = [66, 140];

/**
 * Fixed colors, so a miniature looks the same in either mode. Miniature takes its prop type from
 * this object, so DARK needs the same keys.
 */
const LIGHT = {
  page: '#F3F3F0',
  band: '#DEDED9',
  button: '#FFFFFF',
  card: '#FFFFFF',
  line: '#DEDED9',
};
const DARK = {
  page: '#1B1B1B',
  band: '#2C2C2C',
  button: '#5A5A5A',
  card: '#3A3A3A',
  line: '#5A5A5A',
};

/**
 * The cards at x -45 and 63 run past the edges, leaving 3 units of each visible. The text lines
 * are 22, 37, 30 and 23 wide.
 */
const Miniature = ({ page, band, button, card, line }: typeof LIGHT) => (
  <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} aria-hidden>
    <Rect width={WIDTH} height={HEIGHT} fill={page} />
    <Rect width={WIDTH} height={44} fill={band} />
    {[9, 57].map((x) => (
      <Circle key={x} cx={x} cy={11} r={3.5} fill={button} />
    ))}
    {[-45, 9, 63].map((x) => (
      <Rect key={x} x={x} y={22} width={48} height={38} rx={5} fill={card} />
    ))}
    <Rect x={6} y={68} width={54} height={66} rx={5} fill={card} />
    {[30, 78, 92, 106].map((y, index) => (
      <Rect
        key={y}
        x={14}
        y={y}
        width={index ? 44 - index * 7 : 22}
        height={4}
        rx={2}
        fill={line}
      />
    ))}
  </Svg>
);

export const LightModeSVG = () => <Miniature {...LIGHT} />;

export const DarkModeSVG = () => <Miniature {...DARK} />;

/** Light on the left, dark on the right. */
export const SystemSettingSVG = () => (
  <Box>
    <DarkModeSVG />
    <Box position="absolute" width={WIDTH / 2} height={HEIGHT} overflow="hidden">
      <Box width={WIDTH}>
        <LightModeSVG />
      </Box>
    </Box>
  </Box>
);
