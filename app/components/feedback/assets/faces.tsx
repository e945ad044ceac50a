/*
 * Draws the four faces as vector pictures on a 32 by 32 grid. `drawFace` returns a component that
 * puts the given features over a colored circle, and the surrounding group gives them its stroke
 * and no fill unless they set their own.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';

const INK = '#111111';

const drawFace = (skin: string, features: ReactNode) =>
  function FacePicture({ size }: { size: number }) {
    return (
      <Svg width={size} height={size} viewBox="0 0 32 32">
        <G stroke={INK} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" fill="none">
          <Circle cx={16} cy={16} r={15} fill={skin} />
          {features}
        </G>
      </Svg>
    );
  };

const YELLOW = '#FFD966';
/**
 * Draws a heart whose tip is at (x, 16). For x = 10.5, the line goes to (7.2, 12.6), and two arcs
 * lead over the notch at (10.5, 10) to (13.8, 12.6).
 */
const heart = (x: number) => `M${x} 16l-3.3-3.4a2.1 2.1 0 0 1 3.3-2.6a2.1 2.1 0 0 1 3.3 2.6Z`;
const eyes = (y: number) => (
  <G fill={INK} stroke="none">
    <Circle cx={11} cy={y} r={1.7} />
    <Circle cx={21} cy={y} r={1.7} />
  </G>
);

export const HeartEyes = drawFace(
  YELLOW,
  <>
    <Path d={`${heart(10.5)}${heart(21.5)}`} fill="#C12A36" stroke="#C12A36" strokeWidth={1} />
    <Path d="M10 20h12a6 5.5 0 0 1-12 0Z" fill="white" />
  </>,
);

export const SmileyFace = drawFace(
  YELLOW,
  <>
    {eyes(13)}
    <Path d="M10 19.5a6.8 6.8 0 0 0 12 0" />
  </>,
);

/**
 * The pupils sit 1.6 above the centers of the white eyes, so the face looks up. Their top edge, at
 * 9.7, stays just inside the white, which starts at 9.4.
 */
export const EyeRoll = drawFace(
  YELLOW,
  <>
    <Circle cx={11} cy={13} r={3.6} fill="white" strokeWidth={1} />
    <Circle cx={21} cy={13} r={3.6} fill="white" strokeWidth={1} />
    {eyes(11.4)}
    <Path d="M12 22.5h8" />
  </>,
);

export const AngryFace = drawFace(
  '#F5A08C',
  <>
    {eyes(15.5)}
    <Path d="M8 10.5l5.5 2.5M24 10.5l-5.5 2.5M11 23.5a6 6 0 0 1 10 0" />
  </>,
);
