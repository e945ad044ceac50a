import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import {
  getQuestion1Data,
  getQuestion2Data,
  getQuestion3Data,
  getQuestion3QueryVariables,
  getQuestion4Data,
} from './questionData';
import { SpendingQuizDocument } from './SpendingQuiz.generated';

export type DataState = 'loading' | 'hasData' | 'incomplete';

/**
 * Returns the data of the four questions about the user's own spending. To find out whether a
 * question can be asked, pass its data to `stateOf`.
 */
export function useSpendingQuiz() {
  const window = getQuestion3QueryVariables();
  const [{ data, fetching, stale }] = useQuery({
    query: SpendingQuizDocument,
    variables: { ...window, currentMonth: window.endOfCurrentTimePeriod },
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const viewer = data?.viewer;
  const questions = useMemo(
    () => ({
      question1: getQuestion1Data({ viewer }),
      question2: getQuestion2Data({ viewer }),
      question3: getQuestion3Data({ viewer }),
      question4: getQuestion4Data({ viewer }),
    }),
    [viewer],
  );
  const stateOf = ({ hasCompleteData }: { hasCompleteData: boolean }): DataState => {
    if (fetching || stale) return 'loading';
    return hasCompleteData ? 'hasData' : 'incomplete';
  };
  return { ...questions, stateOf };
}

export type QuizData = ReturnType<typeof useSpendingQuiz>;
