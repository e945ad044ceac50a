/*
 * Holds the card illustrations of the quiz and shows one by name. The pictures are drawn on a
 * canvas of 200 by 124 units and built from one shared card shape, with badges, coins and sparkles
 * around it. The drawing is positioned absolutely inside its box, so it never affects the box's
 * size, and box props from the caller override the default background and overflow.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Box, type BoxProps, useTheme } from '~/component-library';
import { ACCENT, At, InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Coin, Sparkle } from '~/components/pictures/objects';

/**
 * Gives a theme color name in dark mode and a hex value otherwise. Code that needs a plain color
 * has to resolve the result through the theme.
 */
export const usePictureBackground = () =>
  useTheme().colorScheme === 'dark' ? 'qz-color-fill-accent' : '#F3EEE7';

/**
 * A card of 96 by 60 units with its origin at the top left. The chip is white unless the card
 * itself is, so it stays visible on each fill. Children are drawn last, on top of the card.
 */
const PlasticCard = ({ fill = WHITE, children }: { fill?: string; children?: ReactNode }) => (
  <>
    <Rect width={96} height={60} rx={6} fill={fill} />
    <Rect x={10} y={12} width={16} height={12} rx={3} fill={fill === WHITE ? PANEL : WHITE} />
    <Path d="M10 41H42M10 49H30" />
    {children}
  </>
);

/**
 * An x of 52 centers the card across the canvas: (200 - 96) / 2. The y of 28 puts it 4 units above
 * the exact middle.
 */
const Centred = ({ children }: { children: ReactNode }) => (
  <At x={52} y={28}>
    {children}
  </At>
);

/**
 * Drawing order gives the depth: cards at the back come first and badges follow the cards. In the
 * cash back picture the first coin is partly hidden by the card drawn after it. The bars of the
 * credit builder card start at 40 - height, so heights 10, 19 and 30 all end on the same base line
 * at 40.
 */
const PICTURES = {
  credit_card_graphic: (
    <>
      <G transform="translate(30 34) rotate(-14)">
        <PlasticCard fill={PANEL} />
      </G>
      <G transform="translate(74 22) rotate(8)">
        <PlasticCard fill={ACCENT} />
      </G>
      <At x={52} y={48}>
        <PlasticCard />
      </At>
      <InkBadge symbol="check" x={148} y={102} />
      <Sparkle x={24} y={96} />
      <Sparkle x={178} y={20} />
    </>
  ),
  travel_card: (
    <Centred>
      <PlasticCard>
        <Circle cx={70} cy={26} r={15} fill={PANEL} />
        <Path d="M55 26H85M70 11Q58 26 70 41Q82 26 70 11" />
      </PlasticCard>
      <InkBadge symbol="star" x={96} y={58} />
      <Sparkle x={-16} y={8} />
    </Centred>
  ),
  balance_transfer_card: (
    <Centred>
      <At x={-14} y={-6}>
        <PlasticCard fill={PANEL} />
      </At>
      <At x={6} y={10}>
        <PlasticCard>
          <Path d="M58 19H84M78 13L84 19L78 25M84 35H58M64 29L58 35L64 41" />
        </PlasticCard>
      </At>
      <InkBadge symbol="percent" x={102} y={66} />
    </Centred>
  ),
  credit_builder_card: (
    <Centred>
      <PlasticCard>
        {[10, 19, 30].map((height, index) => (
          <Rect
            key={height}
            x={53 + index * 12}
            y={40 - height}
            width={8}
            height={height}
            rx={2}
            fill={PANEL}
          />
        ))}
      </PlasticCard>
      <InkBadge symbol="trend" x={96} y={58} />
      <Sparkle x={-16} y={8} />
    </Centred>
  ),
  cash_back_card: (
    <Centred>
      <Coin x={74} y={-3} r={12} />
      <PlasticCard>
        <Coin x={70} y={27} r={12} />
      </PlasticCard>
      <InkBadge symbol="repeat" x={96} y={58} />
      <Sparkle x={-16} y={8} />
    </Centred>
  ),
};

/**
 * Derived from the keys, so a new picture becomes a valid name without a second list.
 */
export type CardPictureName = keyof typeof PICTURES;

/** Shows the whole picture in a box of any shape. The background fills the remaining space. */
export const CardPicture = ({ name, ...box }: BoxProps & { name: CardPictureName }) => (
  <Box backgroundColor={usePictureBackground()} overflow="hidden" {...box}>
    <Box position="absolute" top={0} right={0} bottom={0} left={0}>
      <Sheet viewBox="0 0 200 124">{PICTURES[name]}</Sheet>
    </Box>
  </Box>
);
