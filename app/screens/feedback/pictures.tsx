/*
 * Draws the illustrations of the feedback and referral screens as SVG, using the shared colours
 * and building blocks from `ink`. Within a picture, later shapes are painted over earlier ones, so
 * the order of the elements decides what is in front.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, InkBadge, PANEL, Sheet, SYMBOLS, WHITE } from '~/components/pictures/ink';

/**
 * Runs from x = 10 to x = 70 and is symmetric around x = 40. The referral picture reuses it at a
 * smaller scale, so changing it affects both pictures.
 */
const HEART = 'M40 68C20 54 10 44 10 30A15 15 0 0 1 40 25A15 15 0 0 1 70 30C70 44 60 54 40 68Z';

export const HeartPicture = () => (
  <Sheet width={64} height={64}>
    <Path d={HEART} fill="#F1878F" />
  </Sheet>
);

export const ConfettiPicture = () => (
  <Sheet width={80} height={80}>
    <At x={40} y={40} scale={2.6}>
      <Path d={SYMBOLS.star} fill="#FFE3A8" />
    </At>
    <Circle cx={14} cy={18} r={5} fill={ACCENT} />
    <Circle cx={68} cy={62} r={5} fill={PANEL} />
    <Path d="M60 10L69 14L66 22L57 18Z" fill={PANEL} />
    <Path d="M9 58L17 55L20 64L12 67Z" fill={ACCENT} />
    <Path d="M37 7L39 13M40 66V73M68 40H74M6 40H12" />
  </Sheet>
);

/**
 * The bubbles overlap between x = 35 and x = 55. The second one comes later and so covers the
 * corner of the first.
 */
export const ChatBubblesPicture = () => (
  <Sheet width={80} height={80}>
    <Path
      d="M13 12H49Q55 12 55 18V38Q55 44 49 44H25L15 53V44H13Q7 44 7 38V18Q7 12 13 12Z"
      fill={WHITE}
    />
    <Path d="M16 23H45M16 31H34" />
    <Path
      d="M41 36H67Q73 36 73 42V57Q73 63 67 63V71L58 63H41Q35 63 35 57V42Q35 36 41 36Z"
      fill={PANEL}
    />
    <Path d="M43 46H64M43 53H55" />
  </Sheet>
);

/**
 * The envelope's front comes after the card and hides its lower part, so the card seems to stick
 * out. The heart is centred on the card: 23 + 0.3 × 40 = 35, which is also the card's middle, 15 +
 * 40 / 2.
 */
export const ReferralsIllustration = () => (
  <Sheet width={180} height={180}>
    <Rect x={8} y={26} width={54} height={38} rx={5} fill={PANEL} />
    <Rect x={15} y={10} width={40} height={40} rx={4} fill={WHITE} />
    <At x={23} y={13} scale={0.3}>
      <Path d={HEART} fill={ACCENT} />
    </At>
    <Path d="M8 31L35 47L62 31V59Q62 64 57 64H13Q8 64 8 59Z" fill={WHITE} />
    <InkBadge symbol="star" />
  </Sheet>
);
