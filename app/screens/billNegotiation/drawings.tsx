/*
 * Draws a medical bill and a PDF page on the shared `Sheet`. In SVG, later shapes cover earlier
 * ones, so the white page comes first.
 */
import { Path, Rect } from 'react-native-svg';
import { InkBadge, PANEL, Sheet, WHITE, type DrawingSize } from '~/components/pictures/ink';

export const MedicalBill = (size: DrawingSize) => (
  <Sheet {...size}>
    <Rect x={12} y={9} width={44} height={58} rx={5} fill={WHITE} />
    <Path d="M30 16H38V22H44V30H38V36H30V30H24V22H30Z" fill={PANEL} />
    <Path d="M20 45H42M20 52H37M20 59H31" />
    <InkBadge symbol="dollar" />
  </Sheet>
);

/**
 * The second path fills the triangle below the page's cut corner, between (47, 9) and (62, 24),
 * like a folded edge.
 */
export const PdfIcon = (size: DrawingSize) => (
  <Sheet {...size}>
    <Path
      d="M23 9H47L62 24V66A5 5 0 0 1 57 71H23A5 5 0 0 1 18 66V14A5 5 0 0 1 23 9Z"
      fill={WHITE}
    />
    <Path d="M47 9V24H62Z" fill={PANEL} />
    <Path d="M27 40H53M27 49H47M27 58H39" />
  </Sheet>
);
