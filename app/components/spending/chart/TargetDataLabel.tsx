import { G, Path, Text } from 'react-native-svg';
import type { ChartStyles } from './getChartStyles';

const TAG =
  'M4 0H30.5Q32.5 0 33.7 1.5L39 7.7Q40.4 9.5 39 11.3L33.7 17.5Q32.5 19 30.5 19H4Q0 19 0 15V4Q0 0 4 0Z';
const TAG_HEIGHT = 19;

/** Scales the tag, whose path is 40 px wide, to a width of 34 px. */
const SHRINK = 34 / 40;
const HEIGHTEN = 1.2;

/** The horizontal stretch of the tag, by the number of characters in its text. */
const WIDENING = [3, 1, 1, 1, 1.2, 1.2, 1.5, 1.7, 1.9, 2.1, 2.3, 2.5, 2.7];

const getScaleFactor = (text: string): number => WIDENING[text.length] ?? 3;

interface Props {
  /** The left end of the limit line, in px. */
  x: number;
  y: number;
  text: string;
  styles: ChartStyles;
}

/** Labels the left end of the limit line, for example with "Budget". */
export function TargetDataLabel({ x, y, text, styles }: Props) {
  const height = TAG_HEIGHT * SHRINK * HEIGHTEN;
  const scale = `scale(${SHRINK * getScaleFactor(text)} ${SHRINK * HEIGHTEN})`;
  return (
    <G transform={`translate(${x - 6} ${y - height / 2})`}>
      <Path d={TAG} transform={scale} {...styles.targetLabelBackground} />
      <Text x={6} y={height / 2 + 3.5} {...styles.targetLabel}>
        {text}
      </Text>
    </G>
  );
}
