/*
 * Renders the options of a quiz question as a radio group. The parent holds the selection, so a
 * press only reports the option's id through `onSelect`. Before submission the selected card
 * carries no mark, and afterwards `getIndicator` marks it as right or wrong.
 */
import { Box, ContentRow, type ColorName } from '~/component-library';
import type { QuizOption } from '../questionData';
import { getIndicator } from './answerMarks';
import { OptionCard } from './OptionCard';

interface Props {
  options: readonly QuizOption[];
  selectedOption: QuizOption | null;
  onSelect: (id: string) => void;
  isCorrect: boolean | null;
}

export const QuizSelectorList = ({ options, selectedOption, onSelect, isCorrect }: Props) => (
  <Box mt={3} mb={1.5} gap={1.5} accessibilityRole="radiogroup">
    {options.map(({ id, label, icon }) => {
      // Compares ids rather than objects. With no selection the right side is undefined, so no
      // card is selected.
      const isSelected = id === selectedOption?.id;
      const mark = getIndicator(isCorrect, isSelected);
      return (
        <OptionCard
          key={id}
          role="radio"
          label={label}
          isSelected={isSelected}
          isCorrect={isCorrect}
          borderRadius="qz-dimension-border-radius-large"
          onPress={() => onSelect(id)}
        >
          <Box pv={mark ? 0 : 0.75}>
            <ContentRow
              label={label.replaceAll('\n', ' ')}
              icon={
                icon && {
                  name: icon.name,
                  containerColor: icon.containerColor as ColorName,
                  variant: 'spendingCategory',
                }
              }
              indicator={mark}
            />
          </Box>
        </OptionCard>
      );
    })}
  </Box>
);
