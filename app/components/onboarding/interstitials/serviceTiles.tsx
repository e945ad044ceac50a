/*
 * Makes small rounded tiles with one or two characters on a solid color, each tilted by its own
 * angle. `tile` returns a component, so the list at the end is plain data and the splash screen
 * can place the tiles like any other component.
 */
import Svg, { Rect, Text as SvgText } from 'react-native-svg';
import { Box } from '~/component-library';
import { WHITE } from '~/components/pictures/ink';

/**
 * Creates a tile that represents a company by its initials and its color. The tile is rotated by
 * `turn` degrees.
 */
const tile = (letters: string, fill: string, turn: number, ink = WHITE) =>
  function ServiceTile({ width = 72, height = 72 }: { width?: number; height?: number }) {
    // The drawing keeps its 72 by 72 space at any size, so the letters and the corners scale along
    // with the tile.
    return (
      <Box style={{ transform: [{ rotate: `${turn}deg` }] }}>
        <Svg width={width} height={height} viewBox="0 0 72 72">
          <Rect width={72} height={72} rx={24} fill={fill} />
          <SvgText
            x={36}
            y={46}
            fill={ink}
            fontFamily="ZUDOText-Md"
            fontSize={28}
            textAnchor="middle"
          >
            {letters}
          </SvgText>
        </Svg>
      </Box>
    );
  };

export const Doordash = tile('D', '#FF3008', 10.488);
/**
 * The only tile with its own ink, dark instead of white, because its background is light.
 */
export const Hulu = tile('h', '#1DE783', 11.469, '#151515');
export const Peacock = tile('P', '#151515', -13.785);
export const Instacart = tile('I', '#2E7D32', -9);
export const LinkedIn = tile('in', '#1F5FA8', 8);
export const Max = tile('M', '#4B3BC4', 12);
export const Netflix = tile('N', '#B3261E', 9);
export const Paramount = tile('P+', '#2563C9', -11);
export const Sirius = tile('SX', '#23408E', -12);
export const Spotify = tile('S', '#1B7F46', -7);
