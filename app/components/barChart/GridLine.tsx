import Svg, { Path } from 'react-native-svg';
import { type ColorName, useTheme } from '~/component-library';

interface Props {
  height?: number | undefined;
  color: ColorName;
  strokeStyle?: 'solid' | 'dashed' | undefined;
  labelPosition?: 'left' | 'right' | undefined;
}

export function GridLine({ height = 1, color, strokeStyle, labelPosition = 'left' }: Props) {
  const theme = useTheme();
  return (
    <Svg height={height} width={labelPosition === 'left' ? '100%' : '88%'}>
      <Path
        d="M5 0h1000"
        // Moves the line down by half its height. Otherwise, half of the stroke would be cut off at
        // the edge.
        transform={`translate(0 ${height / 2})`}
        fill="none"
        stroke={theme.color(color)}
        strokeWidth={height}
        {...(strokeStyle === 'dashed' && { strokeDasharray: '4,4' })}
      />
    </Svg>
  );
}
