import Svg, { Line } from 'react-native-svg';
import { Box, Icon, useTheme } from '~/component-library';

export const HANDLE_SIZE = 32;

/**
 * Marks an amount in a chart with a dashed line. The line's handle shows that the user can drag it.
 */
export function BudgetLine({ top }: { /** In px. */ top: number }) {
  const middle = HANDLE_SIZE / 2;
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      height={HANDLE_SIZE}
      pointerEvents="none"
      style={{ top: top - middle }}
    >
      <Svg width="100%" height={HANDLE_SIZE}>
        <Line
          x1={0}
          x2="100%"
          y1={middle}
          y2={middle}
          stroke={useTheme().color('qz-color-border-bold')}
          strokeDasharray="4"
        />
      </Svg>
      <Box
        testID="budget-line-handle"
        position="absolute"
        right={24}
        width={HANDLE_SIZE}
        height={HANDLE_SIZE}
        alignItems="center"
        justifyContent="center"
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor="qz-color-fill-bold"
      >
        <Icon name="unfoldMore" size={20} color="qz-color-icon-inverse" />
      </Box>
    </Box>
  );
}
