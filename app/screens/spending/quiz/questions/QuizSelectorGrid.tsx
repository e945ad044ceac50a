/*
 * Draws the options in two columns of pressable cards. It holds no state: the parent owns the
 * selected ids and learns of presses through onSelect. isCorrect, null until submission, applies
 * to the answer as a whole and not to a single option.
 */
import { Box, Icon, Row, Text } from '~/component-library';
import type { QuizOption } from '../questionData';
import { getIndicator } from './answerMarks';
import { OptionCard } from './OptionCard';

interface Props {
  options: readonly QuizOption[];
  selectedOptions: ReadonlySet<string>;
  onSelect: (id: string) => void;
  isCorrect: boolean | null;
}

/**
 * The negative margin cancels the side padding of the outer cells, which leaves a gap only between
 * the columns. Each word of a label gets its own line, so "Food & Drink" takes three, while
 * OptionCard receives the label unsplit for accessibility.
 */
export const QuizSelectorGrid = ({ options, selectedOptions, onSelect, isCorrect }: Props) => (
  <Row wrap mt={3} mh={-1}>
    {options.map(({ id, label, icon }) => (
      <Box key={id} width="50%" ph={1} pb={1.5}>
        <OptionCard
          role="checkbox"
          label={label}
          isSelected={selectedOptions.has(id)}
          isCorrect={isCorrect}
          borderRadius="qz-dimension-border-radius-medium"
          onPress={() => onSelect(id)}
        >
          <Box minHeight={140} ph={1.5} pt={2} pb={3} gap={1} justifyContent="center">
            <Row height={36} alignItems="center" justifyContent="space-between">
              <Icon name={icon?.name ?? null} />
              {getIndicator(isCorrect, selectedOptions.has(id))}
            </Row>
            <Text.LabelSmall>{label.replaceAll(' ', '\n')}</Text.LabelSmall>
          </Box>
        </OptionCard>
      </Box>
    ))}
  </Row>
);
