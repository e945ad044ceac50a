/*
 * Asks the two questions in which the user guesses an amount with a slider. Each exported
 * component waits for its data and then mounts `SliderQuestion`, which gets the ticks and the
 * tolerance check from `useSliderValues`. The slider reports the chosen value, `submit` records
 * whether it is close enough, and the answer text shows the real amount.
 */
import { useState } from 'react';
import { Box } from '~/component-library';
import { Slider } from '~/components/tickSlider/Slider';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { Demibold } from './AnswerFooter';
import { SpendingQuizQuestionBase } from './SpendingQuizQuestionBase';
import { useAnswer } from './useAnswer';
import { useSliderValues } from './useSliderValues';

interface Props {
  data: { amount: number } | null;
  onContinue: () => void;
}

interface Question {
  questionNumber: 1 | 3;
  title: string;
  description: string;
  answerLead: string;
  /**
   * In cents: 12,000 is shown as $120, and a guess of $100 counts as close enough to it.
   */
  amount: number;
  onContinue: () => void;
}

function SliderQuestion({ answerLead, amount: given, ...question }: Question) {
  // Keeps the first amount. A later response could otherwise move the ticks while the user drags
  // the slider.
  const [amount] = useState(given);
  // Must get the kept `amount`, not `given`, so that the ticks, the check and the answer text
  // agree.
  const { values, isValueCloseEnough } = useSliderValues({ valueToGuess: amount });
  // Null until the slider reports a value. Until then Submit does nothing, because a null guess is
  // not passed on to `isValueCloseEnough`.
  const [chosen, setChosen] = useState<number | null>(null);
  const { isCorrect, submit } = useAnswer(question.questionNumber);
  return (
    <SpendingQuizQuestionBase
      {...question}
      isCorrect={isCorrect}
      onCheckAnswer={() => chosen !== null && submit(isValueCloseEnough(chosen))}
      options={
        <Box mt={8} mh={-3}>
          <Slider values={values} disabled={isCorrect !== null} onSelectedValueChange={setChosen} />
        </Box>
      }
      answerText={
        <>
          {answerLead} <Demibold>{formatWholeAmount(amount)}</Demibold>.
        </>
      }
    />
  );
}

/**
 * Tests the object and not the amount, so a total of 0 still shows the question.
 */
export const SpendingQuizQuestion1 = ({ data, onContinue }: Props) =>
  data && (
    <SliderQuestion
      questionNumber={1}
      title="Guess the total yearly cost of your subscriptions."
      description="Move the slider to guess your total"
      answerLead="Your yearly subscription total is"
      amount={data.amount}
      onContinue={onContinue}
    />
  );

export const SpendingQuizQuestion3 = ({ data, onContinue }: Props) =>
  data && (
    <SliderQuestion
      questionNumber={3}
      title="How close can you get to your monthly spending?"
      description="Move the slider to guess your monthly spend"
      answerLead="Your average monthly spend is"
      amount={data.amount}
      onContinue={onContinue}
    />
  );
