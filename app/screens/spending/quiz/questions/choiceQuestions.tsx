/*
 * Asks the two questions that have a single right option taken from the user's own spending. Each
 * exported component waits until both the options and the right answer exist, then mounts
 * `ChoiceQuestion`. That component keeps the choice, compares ids on submission and passes the
 * verdict to the layout. The two questions differ in their wording and in the `describe` function
 * that phrases the result.
 */
import { useState, type ReactNode } from 'react';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { QuizOption, RightAnswer } from '../questionData';
import { Demibold } from './AnswerFooter';
import { QuizSelectorList } from './QuizSelectorList';
import { SpendingQuizQuestionBase } from './SpendingQuizQuestionBase';
import { useAnswer } from './useAnswer';

interface Props {
  data: QuizOption[] | null;
  correct: RightAnswer | null;
  onContinue: () => void;
}

interface Question {
  questionNumber: 2 | 4;
  title: string;
  description?: string;
  /**
   * Options and right answer travel as one object, because they are kept together in state. A
   * right id from a newer response might not be among the older options.
   */
  choice: { options: QuizOption[]; correct: RightAnswer };
  describe: (correct: RightAnswer, isCorrect: boolean) => ReactNode;
  onContinue: () => void;
}

function ChoiceQuestion({ choice, describe, ...question }: Question) {
  // Keeps the first options, because a later response would shuffle them again.
  const [{ options, correct }] = useState(choice);
  const [chosenId, setChosenId] = useState<string | null>(null);
  const { isCorrect, submit } = useAnswer(question.questionNumber);
  return (
    <SpendingQuizQuestionBase
      {...question}
      isCorrect={isCorrect}
      disabled={chosenId === null}
      onCheckAnswer={() => submit(chosenId === correct.id)}
      answerText={describe(correct, isCorrect === true)}
      options={
        <QuizSelectorList
          options={options}
          selectedOption={options.find(({ id }) => id === chosenId) ?? null}
          onSelect={setChosenId}
          isCorrect={isCorrect}
        />
      }
    />
  );
}

/**
 * An amount of 0 leaves no place to name, whatever the user picked, so that case comes first.
 * Amounts are in cents: a right answer with 70,000 for Grocer gives "You spent $700 at Grocer in
 * the past 3 months."
 */
function describePlace({ label, amount }: RightAnswer, isCorrect: boolean): ReactNode {
  if (amount === 0) return "It looks like you don't have any favorite places to spend so far.";
  return isCorrect ? (
    <>
      You spent {formatWholeAmount(amount)} at <Demibold>{label}</Demibold> in the past 3 months.
    </>
  ) : (
    <>
      You spent the most money at <Demibold>{label}</Demibold>, totaling {formatWholeAmount(amount)}
      .
    </>
  );
}

/**
 * Ignores the verdict that `describe` also passes, since the sentence is the same for right and
 * wrong answers.
 */
function describeCategory({ label, amount }: RightAnswer): ReactNode {
  if (amount === 0) return "It looks like you don't have any spending categories so far.";
  return (
    <>
      Your largest spend category was <Demibold>{label}</Demibold>.
    </>
  );
}

/**
 * The null check must come before mounting, since `ChoiceQuestion` uses `choice` only from its
 * first render.
 */
export const SpendingQuizQuestion2 = ({ data: options, correct, onContinue }: Props) =>
  options &&
  correct && (
    <ChoiceQuestion
      questionNumber={2}
      title="Where’s your favorite place to spend?"
      description="Select the vendor you spent the most on in the past 3 months."
      choice={{ options, correct }}
      describe={describePlace}
      onContinue={onContinue}
    />
  );

export const SpendingQuizQuestion4 = ({ data: options, correct, onContinue }: Props) =>
  options &&
  correct && (
    <ChoiceQuestion
      questionNumber={4}
      title="Which category did you spend the most in over the last 3 months?"
      choice={{ options, correct }}
      describe={describeCategory}
      onContinue={onContinue}
    />
  );
