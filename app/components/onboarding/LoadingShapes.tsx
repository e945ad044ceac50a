/*
 * Draws three blocks that move up and down one after another, each in its own layer of the same
 * size.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { Box } from '~/component-library';
import { ACCENT, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Swaying } from './Swaying';

/**
 * The order sets the start times: the square moves at once, the disc after 200 ms and the roof
 * after 400 ms. Each rises by a sixteenth of the size, so 6 px at a size of 96.
 */
const BLOCKS = {
  square: <Rect x={9} y={44} width={28} height={28} rx={5} fill={PANEL} />,
  disc: <Circle cx={57} cy={58} r={14} fill={ACCENT} />,
  roof: <Path d="M24 39L40 13L56 39Z" fill={WHITE} />,
};

/** An animation of three jumping blocks, shown while the user has to wait. */
export const LoadingShapes = ({ size, isStill }: { size: number; isStill: boolean }) => (
  <Box width={size} height={size}>
    {Object.entries(BLOCKS).map(([name, block], index) => (
      <Swaying
        key={name}
        y={-size / 16}
        duration={600}
        delay={index * 200}
        isStill={isStill}
        style={StyleSheet.absoluteFill}
      >
        <Sheet>{block}</Sheet>
      </Swaying>
    ))}
  </Box>
);
