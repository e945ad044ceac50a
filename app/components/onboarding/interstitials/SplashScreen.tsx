/*
 * Draws decorative rows of swaying tiles that fade out towards the text below them. The tables at
 * the top fix which tile stands where and how it moves, and `variant` picks the set of rows for
 * the screen size.
 */
import { Box, BoxGradient, Row, useTheme } from '~/component-library';
import { Swaying } from '../Swaying';
import * as tiles from './serviceTiles';

/**
 * `delay` also serves as the React key of the tile, so it must be unique within its row.
 */
const bounce = (Logo: typeof tiles.Max, delay: number, duration: number, distance: number) => ({
  Logo,
  delay,
  duration,
  distance,
});

const MEDIUM = [
  [
    bounce(tiles.Paramount, 0, 1800, -18),
    bounce(tiles.Netflix, 200, 1500, -22),
    bounce(tiles.Spotify, 400, 1700, -16),
  ],
  [bounce(tiles.Sirius, 600, 1400, -24), bounce(tiles.LinkedIn, 800, 1600, -20)],
  [
    bounce(tiles.Doordash, 1000, 1900, -14),
    bounce(tiles.Instacart, 1200, 1300, -26),
    bounce(tiles.Max, 1400, 1760, -19),
  ],
];

/**
 * The small set drops the first row and keeps five of the eight tiles. The large set puts a row in
 * front and starts all the others 200 later, so a tile with a delay of 400 gets 600.
 */
const ROWS = {
  small: MEDIUM.slice(1),
  medium: MEDIUM,
  large: [
    [bounce(tiles.Peacock, 0, 1600, -20), bounce(tiles.Hulu, 100, 1700, -18)],
    ...MEDIUM.map((row) => row.map((step) => ({ ...step, delay: step.delay + 200 }))),
  ],
};

interface Props {
  variant: keyof typeof ROWS;
  disableAnimations: boolean;
}

/**
 * Rows of tiles with letters, which represent subscriptions. On a small screen, the lower rows are
 * cut off to leave space for the text.
 */
export function SplashScreen({ variant, disableAnimations }: Props) {
  const { color } = useTheme();
  // The gradient over the lower half ends in this color, so that tiles cut off by the maximum
  // height blend into the page.
  const page = 'qz-color-surface-default';
  return (
    <Box
      width="100%"
      maxHeight={450}
      pt={6}
      pb={3}
      gap={2}
      flexShrink={1}
      overflow="hidden"
      aria-hidden
    >
      {ROWS[variant].map((steps, row) => (
        <Row key={row} minHeight={80} alignItems="center" justifyContent="space-evenly">
          {steps.map(({ Logo, delay, duration, distance }) => (
            <Swaying key={delay} y={distance} {...{ delay, duration }} isStill={disableAnimations}>
              <Logo />
            </Swaying>
          ))}
        </Row>
      ))}
      <BoxGradient
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        height="50%"
        colors={[color.fade(page, 1), color.fade(page, 0.75), color(page)]}
      />
    </Box>
  );
}
