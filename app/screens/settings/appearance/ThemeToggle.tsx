/*
 * Draws one radio option: a framed picture, its label and a round indicator, all inside a single
 * pressable. It keeps no state of its own, so the parent must pass isSelected and change it in
 * response to onPress.
 */
import type { ReactNode } from 'react';
import { Box, Pressable, Text } from '~/component-library';

interface Props {
  label: string;
  asset: ReactNode;
  /**
   * When omitted it counts as false, so the option is still announced as an unchecked radio.
   */
  isSelected?: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const BOLD = 'qz-color-border-bold';
const ROUND = 'qz-dimension-border-radius-round';

/**
 * The props left in pressable, such as onPress and testID, are spread first, so the role and
 * checked state set after them win. A caller that gives no accessibilityLabel gets the visible
 * label.
 */
export const ThemeToggle = ({
  label,
  asset,
  isSelected = false,
  accessibilityLabel = label,
  ...pressable
}: Props) => (
  <Pressable
    {...pressable}
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
  >
    <Box alignItems="center" gap={1}>
      {/* The outer frame takes up the same space when it is transparent, so that selecting an
          option moves nothing. */}
      <Box
        m={0.25}
        p={1}
        b={2}
        borderColor={isSelected ? BOLD : 'transparent'}
        borderRadius="qz-dimension-border-radius-medium"
      >
        <Box
          b={1}
          borderColor={BOLD}
          borderRadius="qz-dimension-border-radius-small"
          overflow="hidden"
        >
          {asset}
        </Box>
      </Box>
      <Text.ParagraphRegular>{label}</Text.ParagraphRegular>
      <Box
        width={20}
        height={20}
        b={2}
        borderColor={BOLD}
        borderRadius={ROUND}
        alignItems="center"
        justifyContent="center"
      >
        {isSelected && (
          <Box width={10} height={10} borderRadius={ROUND} backgroundColor="qz-color-fill-bold" />
        )}
      </Box>
    </Box>
  </Pressable>
);
