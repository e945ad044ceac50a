/*
 * Runs the spending quiz as a fixed sequence of steps in a modal stack. `FLOW` sets the order,
 * `PROPS` picks each step's props from the quiz data, and `STEPS` combines both into one component
 * per step. The navigator loads the data once and shares it through the `Quiz` context, so
 * replacing a step doesn't lose it. A new step needs an entry in both `FLOW` and `PROPS`.
 */
import { createContext, use, useState } from 'react';
import { AppModalCloseButton_Deprecated } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useSpendingQuiz, type QuizData } from '~/screens/spending/quiz/useSpendingQuiz';
import { useRedux } from '~/state/store/useRedux';
import { createStackNavigator } from '../createStackNavigator';
import type { PropsOf } from '../frameTypes';
import { screenFor } from '../screenFor';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

/**
 * Null only outside the navigator. The steps read it with `!`, so they must be rendered below its
 * provider.
 */
const Quiz = createContext<QuizData | null>(null);

/**
 * The order matters, because each step continues to the entry after it.
 */
const FLOW = [
  Route.SpendingQuiz_Intro,
  Route.SpendingQuiz_Question1,
  Route.SpendingQuiz_Question1FollowUp,
  Route.SpendingQuiz_Question2,
  Route.SpendingQuiz_Question2FollowUp,
  Route.SpendingQuiz_Question3,
  Route.SpendingQuiz_Question3FollowUp,
  Route.SpendingQuiz_Question4,
  Route.SpendingQuiz_Question4FollowUp,
  Route.SpendingQuiz_Question5,
  Route.SpendingQuiz_Results,
] as const;

type Step = (typeof FLOW)[number];

/**
 * The props of each step. `dataState` says whether there is enough data to ask the next question.
 */
const PROPS: { [R in Step]: (quiz: QuizData) => Omit<PropsOf<R>, 'onContinue'> } = {
  // Looks one question ahead: the introduction reports on question 1, the follow-up of question 1
  // on question 2, and so on.
  SpendingQuiz_Intro: (quiz) => ({ dataState: quiz.stateOf(quiz.question1) }),
  SpendingQuiz_Question1: (quiz) => quiz.question1,
  SpendingQuiz_Question1FollowUp: (quiz) => ({ dataState: quiz.stateOf(quiz.question2) }),
  SpendingQuiz_Question2: (quiz) => quiz.question2,
  SpendingQuiz_Question2FollowUp: (quiz) => ({ dataState: quiz.stateOf(quiz.question3) }),
  SpendingQuiz_Question3: (quiz) => quiz.question3,
  SpendingQuiz_Question3FollowUp: (quiz) => ({ dataState: quiz.stateOf(quiz.question4) }),
  SpendingQuiz_Question4: (quiz) => quiz.question4,
  // Question 5 takes nothing from the quiz data, so there is always enough to ask it.
  SpendingQuiz_Question4FollowUp: () => ({ dataState: 'hasData' }),
  SpendingQuiz_Question5: () => ({}),
  // The results reuse the data of question 1.
  SpendingQuiz_Results: (quiz) => quiz.question1,
};

/**
 * Built once when the module loads. Components created during a render would be new types each
 * time, and React would reset the steps.
 */
const STEPS = FLOW.map((name, index) => {
  const Content = screenFor(name);
  // Undefined after the last entry: the results have index 10 and `FLOW[11]` doesn't exist, so
  // `onContinue` closes the modal there.
  const next = FLOW[index + 1];
  function QuizStep({ navigation }: ScreenProps) {
    const closeModal = useCloseModal();
    // Replaces the step, so that the user can't go back to a question whose answer they have seen.
    const onContinue = () => (next ? navigation.replace(next) : void closeModal());
    return (
      <ScreenWrapper_Deprecated
        type="full"
        route={name}
        statusBarColor="qz-color-surface-subtle"
        backgroundColor="qz-color-surface-subtle"
      >
        <Content {...PROPS[name](use(Quiz)!)} onContinue={onContinue} />
      </ScreenWrapper_Deprecated>
    );
  }
  return { name, component: QuizStep };
});

/** Opens the quiz on the step where the user left it. */
export function SpendingQuizNavigator() {
  const stored = useRedux((state) => state.spendingQuiz.currentRoute);
  // Falls back to the introduction if nothing is stored or the stored route isn't a step. The
  // state keeps the first result, so later changes of the stored route don't affect where this
  // quiz began.
  const [first] = useState(FLOW.find((name) => name === stored) ?? Route.SpendingQuiz_Intro);
  const header = useBareHeader();
  const { headerSurfaceSubtle } = useHeaderStyles();
  return (
    <Quiz value={useSpendingQuiz()}>
      <Navigator
        initialRouteName={first}
        screenOptions={{
          ...header,
          headerStyle: headerSurfaceSubtle,
          headerShadowVisible: false,
          headerRight: () => <AppModalCloseButton_Deprecated routeName={Route.SpendingQuiz} />,
        }}
      >
        {STEPS.map((step) => (
          <Screen key={step.name} {...step} />
        ))}
      </Navigator>
    </Quiz>
  );
}
