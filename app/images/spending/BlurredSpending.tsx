import { useId } from 'react';
import { Defs, FeGaussianBlur, Filter, G, Rect, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';

const HEIGHTS = [26, 38, 22, 44, 30, 48, 34, 41];

/**
 * A blurred chart of monthly spending for the background of a card. The bars stay near the top,
 * because the card's text begins below them.
 */
export function BlurredSpending({ width, height }: { width: number; height: number }) {
  const { color } = useTheme();
  const blur = `blur${useId()}`;
  const step = (width - 48) / HEIGHTS.length;
  return (
    <Svg width={width} height={height}>
      <Defs>
        <Filter id={blur} x="-20%" y="-50%" width="140%" height="200%">
          <FeGaussianBlur stdDeviation={4} />
        </Filter>
      </Defs>
      <G filter={`url(#${blur})`} opacity={0.45}>
        {HEIGHTS.map((barHeight, index) => (
          <Rect
            key={barHeight}
            x={24 + index * step}
            y={62 - barHeight}
            width={step * 0.6}
            height={barHeight}
            rx={5}
            fill={color(index % 2 ? 'qz-color-data-primary' : 'qz-color-data-secondary')}
          />
        ))}
      </G>
    </Svg>
  );
}
