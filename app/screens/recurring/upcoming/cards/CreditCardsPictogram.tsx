/*
 * Draws a decorative picture of stacked cards from one shared rectangle and a list of colors and
 * angles, hidden from screen readers.
 */
import { G, Path, Rect, Svg } from 'react-native-svg';

const INK = '#111111';
const CARD = { x: 22, y: 26, width: 62, height: 40, rx: 5 };
/**
 * Painted in this order, so the last card lies on top and is the only one with a stripe and a
 * signature. The first has no card beneath it, so its shadow gets opacity 0.
 */
const FAN = [
  { fill: '#FEE7E7', angle: -22 },
  { fill: '#C5C98F', angle: -10 },
  { fill: '#A0BFEE', angle: 2 },
];

/** Three credit cards, fanned out around their lower left corner. */
export const CreditCardsPictogram = () => (
  <Svg width={100} height={100} viewBox="0 0 100 80" aria-hidden>
    {FAN.map(({ fill, angle }, index) => (
      <G key={fill} transform={`translate(${index * 2} ${index * 3}) rotate(${angle} 26 62)`}>
        <Rect {...CARD} y={CARD.y - 3} fill={INK} opacity={index > 0 ? 0.1 : 0} />
        <Rect {...CARD} fill={fill} stroke={INK} strokeWidth={2} />
        {index === FAN.length - 1 && (
          <G stroke={INK} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
            <Rect x={22} y={33} width={62} height={7} fill="#FFFFFF" />
            <Path d="M30 57c3-9 6-9 5-3s4 2 6-1s3 5 6 2s4-1 9 0" fill="none" />
          </G>
        )}
      </G>
    ))}
  </Svg>
);
