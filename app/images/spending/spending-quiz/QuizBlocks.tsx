/*
 * Draws a two-by-two grid of square blocks with one letter on each, from a table of positions and
 * paths. A group moves the origin to a block's top left corner, and the letter's own transform
 * moves it on to the center. The letters inherit `fill="none"` from the `Svg`, so they appear as
 * strokes.
 */
import { G, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';

/** The position of each block, and its letter as a path around the center of the block. */
const BLOCKS = [
  { x: 2, y: 2, letter: 'M0 -6.5A6 6.5 0 1 0 0.01 -6.5M2 2.5L6.5 7.5' },
  { x: 40, y: 2, letter: 'M-5 -6.5V1.5A5 5 0 0 0 5 1.5V-6.5' },
  { x: 2, y: 40, letter: 'M0 -6.5V6.5M-3.5 -6.5H3.5M-3.5 6.5H3.5' },
  { x: 40, y: 40, letter: 'M-5 -6.5H5L-5 6.5H5' },
];

/** Four toy blocks that spell QUIZ. */
export function QuizBlocks() {
  const { color } = useTheme();
  // Blocks start at 2 and 40 and are 38 wide, so they meet at 40 and end at 78. The 2 units left
  // at the edges keep the outer half of the border inside the view box.
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none" aria-hidden>
      {BLOCKS.map(({ x, y, letter }) => (
        <G key={letter} transform={`translate(${x} ${y})`} strokeWidth={2}>
          <Rect
            width={38}
            height={38}
            rx={7}
            fill={color('qz-color-fill-semantic-info-subtle')}
            stroke={color('qz-color-border-semantic-info')}
          />
          <Path
            d={letter}
            transform="translate(19 19)"
            stroke={color('qz-color-text-semantic-info-bold')}
            strokeWidth={2.4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      ))}
    </Svg>
  );
}
