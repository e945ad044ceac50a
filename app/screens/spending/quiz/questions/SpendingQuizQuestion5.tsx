/*
 * Asks the last quiz question, in which several options can be chosen. The chosen ids live here,
 * the verdict comes from `useAnswer`, and `SpendingQuizQuestionBase` lays out both. Submitting
 * compares the choice with `REAL_FEATURES`, and continuing reports the completed quiz before
 * leaving.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { useRedux } from '~/state/store/useRedux';
import { buildSentence, DECOY, REAL_FEATURES, velmorMoneyFeatureOptions } from './features';
import { QuizSelectorGrid } from './QuizSelectorGrid';
import { SpendingQuizQuestionBase } from './SpendingQuizQuestionBase';
import { useAnswer } from './useAnswer';

const FOUND_ALL =
  'You found the Velmor Money features! There’s plenty more to discover once you finish the quiz.';

export function SpendingQuizQuestion5({ onContinue }: { onContinue: () => void }) {
  const { correctAnswers, interests } = useRedux((state) => state.spendingQuiz);
  // Holds unique ids, because `toggle` removes an id that is already there. The check on
  // submission relies on this: five ids without `DECOY` must be the five real features, while four
  // real ones plus `DECOY` also make five but are wrong.
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const { isCorrect, submit } = useAnswer(5);
  // After a wrong answer, shows a cross only at "Lottery Tickets", because all other options are
  // right.
  const marked = isCorrect === false ? chosen.filter((id) => id === DECOY) : chosen;

  const toggle = (id: string) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  // The score already counts this question, because Continue appears only after `submit` has
  // updated the store.
  const finish = () => {
    trackEvent('Spending Quiz Completed', { score: correctAnswers.length, interests });
    onContinue();
  };
  return (
    <SpendingQuizQuestionBase
      questionNumber={5}
      title="Which of these are Velmor Money features?"
      description="Select all that apply"
      options={
        <QuizSelectorGrid
          options={velmorMoneyFeatureOptions}
          selectedOptions={new Set(marked)}
          onSelect={toggle}
          isCorrect={isCorrect}
        />
      }
      isCorrect={isCorrect}
      disabled={chosen.length === 0}
      onCheckAnswer={() => submit(chosen.length === REAL_FEATURES.size && !chosen.includes(DECOY))}
      answerText={isCorrect ? FOUND_ALL : buildSentence(new Set(chosen), REAL_FEATURES)}
      onContinue={finish}
    />
  );
}
