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

/** One answer to choose. Once scored it takes no more presses, but is not dimmed: it is read then. */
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
