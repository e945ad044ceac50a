/*
 * Draws a rounded warning triangle on a post. Later shapes cover earlier ones, so the triangle and
 * the base hide the ends of the post.
 */
import { Path, Rect } from 'react-native-svg';
import { ACCENT, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

export const WarningSign = () => (
  <Sheet>
    <Rect x={37} y={50} width={6} height={18} fill={WHITE} />
    <Rect x={26} y={66} width={28} height={7} rx={3.5} fill={PANEL} />
    <Path d="M36.5 10Q40 5 43.5 10L66 47Q68.5 53 62 53H18Q11.5 53 14 47Z" fill={ACCENT} />
    <Path d="M40 23V37M40 44V44.5" strokeWidth={3} />
  </Sheet>
);
