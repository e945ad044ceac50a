/*
 * Draws one thumb and, for the opposite verdict, turns the same shapes by 180 degrees around the
 * point (40, 40).
 */
import { G, Path, Rect } from 'react-native-svg';
import { PANEL, Sheet, WHITE } from '~/components/pictures/ink';

const THUMB = (
  <>
    <Path d="M27 37L38 15Q47 13 46 24L44 33H61Q69 34 67 42L63 59Q62 65 55 65H27Z" fill={WHITE} />
    <Rect x={12} y={35} width={15} height={32} rx={4} fill={PANEL} />
  </>
);

export const ThumbAgree = () => <Sheet>{THUMB}</Sheet>;

export const ThumbDisagree = () => (
  <Sheet>
    <G transform="rotate(180 40 40)">{THUMB}</G>
  </Sheet>
);
