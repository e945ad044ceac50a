import type { ReactNode } from 'react';
import { Box, Pressable, toAccessibilityLabel, type RadiusName } from '~/component-library';
import { getBorderColor } from './answerMarks';

interface Props {
  role: 'radio' | 'checkbox';
  label: string;
  isSelected: boolean;
  isCorrect: boolean | null;
  borderRadius: RadiusName;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Shows one option of a question. After submission, it cannot be pressed, but is not dimmed, so
 * that it stays easy to read.
 */
export const OptionCard = ({ isSelected, isCorrect, ...card }: Props) => (
  <Pressable
    accessibilityRole={card.role}
    accessibilityLabel={toAccessibilityLabel(card.label)}
    accessibilityState={{ checked: isSelected }}
    isDisabled={isCorrect !== null}
    pressedStyle="custom"
    onPress={card.onPress}
  >
    {({ isPressed }) => (
      <Box
        b={2}
        borderColor={getBorderColor(isCorrect, isSelected)}
        borderRadius={card.borderRadius}
        overflow="hidden"
        backgroundColor={isPressed ? 'qz-component-card-fill-pressed' : 'qz-color-fill-default'}
      >
        {card.children}
      </Box>
    )}
  </Pressable>
);
