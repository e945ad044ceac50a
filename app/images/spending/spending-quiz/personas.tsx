/*
 * Draws five round pictures that share one frame and differ in the object in the middle. Each
 * component passes its `size` to `Portrait`, which sets up a 100 by 100 coordinate system and
 * paints the backdrop, and then adds its own shapes. Shapes are painted in the order in which they
 * are written, so the disc at the lower right comes last in each picture and overlaps the object.
 */
import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { ACCENT, PANEL } from '~/components/pictures/ink';
import { Backdrop, Bars, Disc, Paper, Drawing, SYMBOLS, Writing } from '../parts';

/**
 * The displayed width and height. It doesn't affect the coordinates of the shapes.
 */
type Props = { size: number };

/**
 * The fixed view box lets the children use the same coordinates at any size. At a size of 50, for
 * example, everything is drawn at half scale, so a disc with a radius of 14 appears with a radius
 * of 7. The backdrop must stay before the children, or it would cover them.
 */
const Portrait = ({ size, children }: Props & { children: ReactNode }) => (
  <Drawing width={size} height={size} viewBox="0 0 100 100">
    <Backdrop x={50} y={50} r={49} />
    {children}
  </Drawing>
);

/** A picture of a shopping bag. */
export const Spender = ({ size }: Props) => (
  <Portrait size={size}>
    <Path d="M35 36V29A12 12 0 0 1 59 29V36H54V29A7 7 0 0 0 40 29V36Z" fill={PANEL} />
    <Path d="M27 35H67L71 74Q71 79 66 79H28Q23 79 23 74Z" fill="white" />
    <Paper x={35} y={48} width={22} height={12} rx={2.5} fill={PANEL} />
    <Disc x={71} y={70} symbol={SYMBOLS.dollar} />
  </Portrait>
);

/** A picture of a seedling. */
export const Beginner = ({ size }: Props) => (
  <Portrait size={size}>
    <Path d="M47 44Q28 45 26 27Q45 26 47 44Z" fill="white" />
    <Path d="M49 37Q49 18 69 17Q69 37 49 37Z" fill={PANEL} />
    <Paper x={45.5} y={34} width={5} height={22} rx={2} />
    <Path d="M31 61H65L61 79Q60 82 57 82H39Q36 82 35 79Z" fill="white" />
    <Paper x={28} y={53} width={40} height={9} rx={3} fill={PANEL} />
    <Disc x={71} y={71} symbol={SYMBOLS.up} />
  </Portrait>
);

/** A picture of a compass. */
export const Explorer = ({ size }: Props) => (
  <Portrait size={size}>
    <Paper x={42} y={14} width={12} height={12} rx={4} fill={PANEL} />
    <Circle cx={48} cy={52} r={29} fill={PANEL} />
    <Circle cx={48} cy={52} r={22} fill="white" />
    <Path d="M60 40L52 56L44 48Z" fill={ACCENT} />
    <Path d="M36 64L44 48L52 56Z" fill="white" />
    <Disc x={74} y={73} symbol={SYMBOLS.dollar} />
  </Portrait>
);

/** A picture of a clipboard with a bar chart and a check mark. */
export const Manager = ({ size }: Props) => (
  <Portrait size={size}>
    <Paper x={24} y={21} width={48} height={60} />
    <Paper x={37} y={16} width={22} height={10} rx={3} fill={PANEL} />
    <Writing x={32} y={35} lengths={[30, 18]} />
    <Bars x={32} y={73} heights={[11, 17, 23]} step={10} />
    <Disc x={74} y={71} symbol={SYMBOLS.tick} />
  </Portrait>
);

/** A picture of a trophy. */
export const Master = ({ size }: Props) => (
  <Portrait size={size}>
    <Path d="M32 25H19Q18 46 36 48M64 25H77Q78 46 60 48" fill={PANEL} />
    <Paper x={43} y={54} width={10} height={18} rx={2} />
    <Path d="M30 19H66V39A18 18 0 0 1 30 39Z" fill="white" />
    <Path
      d="M48 27L50.7 33L57 33.5L52.2 37.8L53.6 44L48 40.8L42.4 44L43.8 37.8L39 33.5L45.3 33Z"
      fill={PANEL}
    />
    <Paper x={32} y={70} width={32} height={11} rx={3} fill={PANEL} />
    <Disc x={73} y={70} symbol={SYMBOLS.dollar} />
  </Portrait>
);
