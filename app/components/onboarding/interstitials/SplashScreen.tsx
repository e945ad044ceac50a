import { Box, BoxGradient, Row, Text, useTheme, type ColorName } from '~/component-library';
import { Swaying } from '../Swaying';

type Tile = [letters: string, color: ColorName, delay: number, duration: number, distance: number];

const TILES: Tile[] = [
  ['P+', 'blue700', 0, 1800, -18],
  ['N', 'red700', 200, 1500, -22],
  ['S', 'green700', 400, 1700, -16],
  ['SX', 'blue900', 600, 1400, -24],
  ['in', 'blue800', 800, 1600, -20],
  ['D', 'red600', 1000, 1900, -14],
  ['I', 'green800', 1200, 1300, -26],
  ['M', 'purpleBright700', 1400, 1760, -19],
];

const ROWS = {
  small: [TILES.slice(3, 5), TILES.slice(5)],
  medium: [TILES.slice(0, 3), TILES.slice(3, 5), TILES.slice(5)],
};

interface Props {
  variant: keyof typeof ROWS;
  disableAnimations: boolean;
}

/** A wall of lettered tiles that stand for subscriptions. */
export function SplashScreen({ variant, disableAnimations }: Props) {
  const { color } = useTheme();
  const page = 'qz-color-surface-default';
  return (
    <Box width="100%" pt={6} pb={2} gap={2} flexShrink={1} overflow="hidden" aria-hidden>
      {ROWS[variant].map((tiles, row) => (
        <Row key={row} justifyContent="space-evenly">
          {tiles.map(([letters, fill, delay, duration, y], column) => (
            <Swaying key={letters} {...{ y, delay, duration }} isStill={disableAnimations}>
              <Box
                width={72}
                height={72}
                alignItems="center"
                justifyContent="center"
                backgroundColor={fill}
                borderRadius="qz-dimension-border-radius-large"
                style={{ transform: [{ rotate: (row + column) % 2 ? '11deg' : '-11deg' }] }}
              >
                <Text.HeadingSmall color="qz-color-text-alwaysLight">{letters}</Text.HeadingSmall>
              </Box>
            </Swaying>
          ))}
        </Row>
      ))}
      <BoxGradient
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        height="35%"
        colors={[color.fade(page, 1), color(page)]}
      />
    </Box>
  );
}
