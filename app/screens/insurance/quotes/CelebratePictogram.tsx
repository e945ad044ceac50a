/*
 * Draws a fixed SVG picture in three layers: the cone, the streamers and the confetti. Later
 * shapes cover earlier ones, so the order of the groups matters.
 */
import { G, Path, Rect } from 'react-native-svg';
import { Sheet } from '~/components/pictures/ink';

const RED = '#DE3341';
const BLUE = '#3F7FD6';

/**
 * `x` is used as the position, the React key and the angle, so no two pieces may share it. The
 * piece at x 50, y 30 is turned by 50 degrees around its own centre, 54.5 and 34.5, which is half
 * of its 9-unit side further along each axis.
 */
const CONFETTI = [
  { x: 50, y: 30, fill: '#F4A9C4' },
  { x: 134, y: 62, fill: '#8A9A3B' },
  { x: 98, y: 18, fill: '#F2C94C' },
  { x: 120, y: 120, fill: '#F4A9C4' },
  { x: 30, y: 52, fill: '#8A9A3B' },
];

/** A party popper that has just gone off. */
export const CelebratePictogram = () => (
  <Sheet width={100} height={100} viewBox="0 0 160 160">
    <G strokeWidth={3.2}>
      <Path d="M18 142L52 62L98 108Z" fill="#FDF0BE" />
      <Path d="M42 86L74 118M31 112L48 129" />
      <Path d="M52 62C60 54 106 100 98 108C90 116 44 70 52 62Z" fill="#F2C94C" />
    </G>
    <G strokeWidth={5}>
      <Path d="M70 60C82 50 64 42 74 34S78 22 74 18" stroke={RED} />
      <Path d="M88 72C92 52 110 66 112 50S128 40 134 30" stroke={BLUE} />
      <Path d="M102 90C112 78 120 98 128 90S140 88 144 92" stroke={RED} />
    </G>
    {CONFETTI.map(({ x, y, fill }) => (
      <Rect
        key={x}
        x={x}
        y={y}
        width={9}
        height={9}
        fill={fill}
        stroke="none"
        transform={`rotate(${x} ${x + 4.5} ${y + 4.5})`}
      />
    ))}
  </Sheet>
);
