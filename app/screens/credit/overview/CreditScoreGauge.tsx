/*
 * Draws a half ring of four segments, with the band name and the score laid over it. The angles
 * are fixed; the score only selects the band, which in turn affects the colours.
 */
import Svg, { Path } from 'react-native-svg';
import { Box, Text, useTheme } from '~/component-library';
import { arcPath } from '~/components/credit/arcPath';
import { getSegmentColor } from '~/components/credit/creditColors';
import { CreditScoreText, getScoreText } from '~/models/credit/scoreBands';

const THICKNESS = 8.88;
/**
 * A stroke is centred on its path, so half its thickness is taken off: 111 - 4.44 = 106.56. The
 * outer edge then just touches the sides of the picture.
 */
const RING = { x: 111, y: 111, radius: 111 - THICKNESS / 2 };
/**
 * The length of a stroke's rounded end, in degrees. The angles in `SEGMENTS` include these ends.
 */
const CAP_DEGREES = (THICKNESS / 2 / RING.radius) * (180 / Math.PI);

/**
 * Start and end angles, from 180 down to 0. `CAP_DEGREES` is about 2.39, so the first path runs
 * from about 177.6 to 85.8, and its round ends fill the rest.
 */
const SEGMENTS = [
  [CreditScoreText.Poor, 180, 83.4],
  [CreditScoreText.Fair, 79.7, 61.2],
  [CreditScoreText.Good, 56.9, 19.8],
  [CreditScoreText.Excellent, 15.9, 0],
] as const;

export function CreditScoreGauge({ score }: { score: number | null }) {
  const { color } = useTheme();
  // A score of 0 counts as no score, both here and for the text below.
  const band = getScoreText(score || null);
  return (
    <Box>
      <Svg width={222} height={112} viewBox="0 0 222 112" aria-hidden>
        {SEGMENTS.map(([segment, from, to]) => (
          <Path
            key={segment}
            d={arcPath(RING, from - CAP_DEGREES, to + CAP_DEGREES)}
            fill="none"
            stroke={color(getSegmentColor(segment, band))}
            strokeWidth={THICKNESS}
            strokeLinecap="round"
          />
        ))}
      </Svg>
      {!!score && (
        <Box position="absolute" left={0} right={0} bottom={0} alignItems="center" gap={1}>
          {band !== CreditScoreText.NoScore && <Text.LabelLarge>{band}</Text.LabelLarge>}
          <Text.HeadingXLarge testID="credit-score">{score}</Text.HeadingXLarge>
        </Box>
      )}
    </Box>
  );
}
