/*
 * Vector pictures: a party popper and a thumb that points up or down.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { ACCENT, At, PANEL, Sheet, SYMBOLS, WHITE } from '~/components/pictures/ink';

export const PartyPopper = () => (
  <Sheet>
    <Path d="M10 70L26 30L50 54Z" fill={WHITE} />
    <Path d="M21 42L38 59L27 63L17 53Z" fill={PANEL} />
    <Path d="M40 32Q48 24 44 12M48 40Q58 34 70 40" />
    <At x={61} y={19}>
      <Path d={SYMBOLS.star} fill="#FFE3A8" />
    </At>
    <Circle cx={28} cy={15} r={4} fill={ACCENT} />
    <Circle cx={65} cy={55} r={4} fill={ACCENT} />
  </Sheet>
);

/**
 * Shared by both thumbs, so a change to the drawing shows in each.
 */
const THUMB = (
  <>
    <Path d="M27 37L38 15Q47 13 46 24L44 33H61Q69 34 67 42L63 59Q62 65 55 65H27Z" fill={WHITE} />
    <Rect x={12} y={35} width={15} height={32} rx={4} fill={PANEL} />
  </>
);

export const ThumbAgree = () => <Sheet>{THUMB}</Sheet>;

/**
 * Half a turn about (40, 40) and not a mirror image: the cuff at x 12 to 27 ends up at 53 to 68.
 */
export const ThumbDisagree = () => (
  <Sheet>
    <G transform="rotate(180 40 40)">{THUMB}</G>
  </Sheet>
);
