import { useId } from 'react';
import { Circle, ClipPath, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useTheme, type ColorName } from '~/component-library';

type Point = readonly [x: number, y: number];

export interface GaugeSize {
  width: number;
  height: number;
}

interface Props extends GaugeSize {
  centre: Point;
  knob: Point;
  knobColor: ColorName;
  /** Fills the border and the center of the knob, so it must match the color behind the gauge. */
  backgroundColor?: ColorName | undefined;
  /**
   * Separates the knob from the ring. `rim` adds a border around the knob, `gap` leaves a gap in
   * the ring, and `end` ends the ring at the knob.
   */
  cut?: 'rim' | 'gap' | 'end';
  /** If set, the ring and the needle have this color instead of their usual ones. */
  plainColor?: ColorName;
}

const OUTER = 27.68;
const THICKNESS = 6.65;
const RADIUS = OUTER - THICKNESS / 2;
const GAP = 8.5;

/** The needle, which points to the right from the origin. */
const NEEDLE = 'M-0.6 3.1A3.16 3.16 0 1 1 -0.6 -3.1L12.4 -0.6A0.6 0.6 0 0 1 12.4 0.6Z';

export function Gauge({
  width,
  height,
  centre: [x, y],
  knob: [knobX, knobY],
  knobColor,
  backgroundColor = 'qz-color-fill-default',
  cut = 'rim',
  plainColor,
}: Props) {
  const { color } = useTheme();
  // Each gauge needs its own id, because a browser would otherwise use the gradient of another
  // gauge.
  const id = `gauge${useId()}`;
  const angle = Math.atan2(knobY - y, knobX - x);
  const end = cut === 'end' ? angle : 0;
  const ring = `M${x - RADIUS} ${y}A${RADIUS} ${RADIUS} 0 0 1 ${x + RADIUS * Math.cos(end)} ${y + RADIUS * Math.sin(end)}`;
  const aroundKnob = `M0 0H${width}V${height}H0ZM${knobX - GAP} ${knobY}a${GAP} ${GAP} 0 1 0 ${2 * GAP} 0a${GAP} ${GAP} 0 1 0 ${-2 * GAP} 0Z`;

  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={x - OUTER}
          x2={x + OUTER}
          y1={0}
          y2={0}
        >
          <Stop offset={0.385} stopColor="#298540" />
          <Stop offset={0.695} stopColor="#5B3C9C" />
          <Stop offset={1} stopColor="#C63800" />
        </LinearGradient>
        <ClipPath id={`${id}gap`}>
          <Path d={aroundKnob} clipRule="evenodd" />
        </ClipPath>
      </Defs>
      <Path
        d={ring}
        stroke={plainColor ? color(plainColor) : `url(#${id})`}
        strokeWidth={THICKNESS}
        strokeLinecap="round"
        {...(cut !== 'rim' && { clipPath: `url(#${id}gap)` })}
      />
      <Path
        d={NEEDLE}
        transform={`translate(${x} ${y}) rotate(${(angle * 180) / Math.PI})`}
        fill={color(plainColor ?? 'qz-color-fill-bold')}
      />
      {cut === 'rim' && <Circle cx={knobX} cy={knobY} r={10} fill={color(backgroundColor)} />}
      <Circle cx={knobX} cy={knobY} r={6} fill={color(knobColor)} />
      <Circle cx={knobX} cy={knobY} r={2.5} fill={color(backgroundColor)} />
    </Svg>
  );
}
