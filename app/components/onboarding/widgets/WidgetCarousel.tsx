/*
 * Draws a phone for each widget and shows the phones in a paged carousel. Each entry pairs a
 * caption with SVG shapes, which the slide places inside a shared phone frame. The shapes
 * therefore use the frame's coordinates and inherit its outline and empty fill from `Sheet`. The
 * caption is also the key and the page label, so it must be unique.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Box, BoxGradient, Chip, useMediaQueries, useTheme } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import { ACCENT, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Coin } from '~/components/pictures/objects';

const PAGE = 'qz-color-surface-default';
const PARALLAX_OFFSET = 75;

/**
 * The shapes must fit the white panel, which spans x 22 to 158 and y 36 to 122. In the bills
 * widget, day 1 starts at 33 + 23.5 = 56.5 and is 20 wide, so its center is 66.5, where the first
 * circle sits. The second circle marks day 3 in the same way, at 113.5.
 */
const WIDGETS = [
  {
    text: 'See your upcoming bills',
    widget: (
      <>
        <Path d="M34 51H84" />
        {[0, 1, 2, 3, 4].map((day) => (
          <Rect
            key={day}
            x={33 + day * 23.5}
            y={64}
            width={20}
            height={44}
            rx={5}
            fill={day === 1 ? PANEL : WHITE}
          />
        ))}
        <Circle cx={66.5} cy={96} r={5} fill={ACCENT} />
        <Circle cx={113.5} cy={96} r={5} fill={ACCENT} />
      </>
    ),
  },
  {
    text: 'Stay on top of recent transactions',
    widget: [56, 79, 102].map((y, row) => (
      <G key={y}>
        <Circle cx={41} cy={y} r={7} fill={row === 1 ? ACCENT : PANEL} />
        <Path d={`M56 ${y}H${108 - row * 10}M128 ${y}H146`} />
      </G>
    )),
  },
  {
    text: 'See what’s safe to spend',
    widget: (
      <>
        <Path d="M42 106A48 48 0 0 1 138 106H124A34 34 0 0 0 56 106Z" fill={WHITE} />
        <Path d="M42 106A48 48 0 0 1 114 64.4L107 76.6A34 34 0 0 0 56 106Z" fill={PANEL} />
        <Coin x={90} y={100} r={12} />
      </>
    ),
  },
];

export const useWidgetCarouselData = () => ({ carouselData: WIDGETS });

/**
 * SVG paints in document order, so the widget must come after the white panel to stay visible. The
 * frame's sides run to y 242, just past the 240 high view box, which leaves the phone open at the
 * bottom. The gradient over the lowest 70 px ends in the page color and hides that cut. The
 * sheet's 195 by 260 keeps the view box's 3:4 ratio.
 */
function Slide({ text, widget }: (typeof WIDGETS)[number]) {
  const { color } = useTheme();
  return (
    <Box gap={1.5} alignItems="center">
      <Chip alignSelf="center" label={text} />
      <Box>
        <Sheet width={195} height={260} viewBox="0 0 180 240">
          <Path d="M6 242V30A26 26 0 0 1 32 4H148A26 26 0 0 1 174 30V242" fill={PANEL} />
          <Path d="M78 18H102" />
          <Rect x={22} y={36} width={136} height={86} rx={14} fill={WHITE} />
          {widget}
          {[140, 184].flatMap((y) =>
            [22, 59, 96, 133].map((x) => (
              <Rect key={`${x} ${y}`} x={x} y={y} width={25} height={25} rx={6} fill={ACCENT} />
            )),
          )}
        </Sheet>
        <BoxGradient
          position="absolute"
          left={0}
          right={0}
          bottom={0}
          height={70}
          colors={[color.fade(PAGE, 1), color(PAGE)]}
        />
      </Box>
    </Box>
  );
}

export const WidgetCarousel = ({ carouselData }: { carouselData: typeof WIDGETS }) => (
  <PagedCarousel
    data={carouselData}
    width={useMediaQueries().screenWidth}
    height={315}
    peek={PARALLAX_OFFSET}
    paginationMarginTop={1.5}
    accessibilityLabel="Widgets"
    keyExtractor={({ text }) => text}
    getPageLabel={({ text }) => text}
    renderItem={({ item }) => <Slide {...item} />}
  />
);
