/*
 * Leads the user through the credit card quiz, from the introduction over the questions and a
 * loading step to the results. No shared store holds the answers: each step adds its own to the
 * route parameters and pushes the next step with the sum. The results page reads the complete set
 * from its parameters. The order of the steps is fixed by the `next` argument of each `step` call,
 * not by the order of the screens in the navigator.
 */
import type { ComponentType } from 'react';
import { AppModalCloseButton_Deprecated, HeaderArrow } from '~/component-library';
import type { CreditCardQuizAnswers } from '~/models/offers/creditCardQuiz';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { SystemBack } from '~/navigation/frames/SystemBack';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { CreditCardQuizIntroduction } from '~/screens/creditCardQuiz/CreditCardQuizIntroduction';
import { CreditCardQuizComplete } from '~/screens/creditCardQuiz/crunching/CreditCardQuizComplete';
import { CreditCardQuizCreditScore } from '~/screens/creditCardQuiz/questions/CreditCardQuizCreditScore';
import { CreditCardQuizDesiredBenefits } from '~/screens/creditCardQuiz/questions/CreditCardQuizDesiredBenefits';
import { CreditCardQuizExpenditureAmount } from '~/screens/creditCardQuiz/questions/CreditCardQuizExpenditureAmount';
import { CreditCardQuizPrimaryUse } from '~/screens/creditCardQuiz/questions/CreditCardQuizPrimaryUse';
import type { QuizStepProps } from '~/screens/creditCardQuiz/QuizStepProps';
import { CreditCardQuizResults } from '~/screens/creditCardQuiz/results/CreditCardQuizResults';
import { createStackNavigator } from '../createStackNavigator';
import type { QuizParams } from '../features/creditCardQuiz';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * Picks the quiz's routes by their prefix, so that `step` can't be given a route from elsewhere in
 * the app.
 */
type QuizRoute = Extract<Route, `CreditCardQuiz_${string}`>;
type QuizScreen = ScreenWith<QuizParams>;

const FRAME = {
  type: 'full',
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;

/**
 * Builds the component for one step. Call it outside of components, as below: a call during
 * rendering would create a new component type each time, and React would discard the page's state.
 */
const step = (name: QuizRoute, Content: ComponentType<QuizStepProps>, next: QuizRoute) =>
  function QuizStep({ route, navigation }: QuizScreen) {
    const onContinue = (answer?: CreditCardQuizAnswers) => {
      // Does nothing if a later step is already open. Otherwise, the loading step would open the
      // results again whenever the user leaves the app.
      if (navigation.getState().routes.at(-1)?.key !== route.key) return;
      // Adds the new answer to the earlier ones, and the new one wins if both have the same key. A
      // step that holds `{ a: 1 }` and answers `{ b: 2 }` opens the next with `{ a: 1, b: 2 }`.
      // Earlier pages keep their own parameters, so going back and answering again starts from the
      // answers known at that step. A step without an answer, such as an introduction, passes on
      // what it has.
      navigation.push(next, { inputValues: { ...route.params?.inputValues, ...answer } });
    };
    return (
      <ScreenWrapper_Deprecated {...FRAME} route={name}>
        <Content
          onContinue={onContinue}
          setNavigationOptions={(options) => navigation.setOptions(options)}
        />
      </ScreenWrapper_Deprecated>
    );
  };

const Introduction = step(
  Route.CreditCardQuiz_Introduction,
  CreditCardQuizIntroduction,
  Route.CreditCardQuiz_DesiredBenefits,
);
const DesiredBenefits = step(
  Route.CreditCardQuiz_DesiredBenefits,
  CreditCardQuizDesiredBenefits,
  Route.CreditCardQuiz_ExpenditureAmount,
);
const ExpenditureAmount = step(
  Route.CreditCardQuiz_ExpenditureAmount,
  CreditCardQuizExpenditureAmount,
  Route.CreditCardQuiz_PrimaryUse,
);
const PrimaryUse = step(
  Route.CreditCardQuiz_PrimaryUse,
  CreditCardQuizPrimaryUse,
  Route.CreditCardQuiz_CreditScore,
);
const CreditScore = step(
  Route.CreditCardQuiz_CreditScore,
  CreditCardQuizCreditScore,
  Route.CreditCardQuiz_Complete,
);
/**
 * The loading step. It has no back arrow, and it can call `onContinue` more than once, which the
 * check in `step` makes harmless.
 */
const Complete = step(
  Route.CreditCardQuiz_Complete,
  CreditCardQuizComplete,
  Route.CreditCardQuiz_Results,
);

/**
 * The system's back action closes the modal here. Going back one page would show the loading step
 * again. If no answers have arrived, the results get an empty object.
 */
const Results = ({ route }: QuizScreen) => (
  <SystemBack onPress={useCloseModal()}>
    <ScreenWrapper_Deprecated {...FRAME} route={Route.CreditCardQuiz_Results}>
      <CreditCardQuizResults creditCardQuizUpdatedState={route.params?.inputValues ?? {}} />
    </ScreenWrapper_Deprecated>
  </SystemBack>
);

const HEADER = {
  headerRight: () => <AppModalCloseButton_Deprecated routeName={Route.AppModal_CreditCardQuiz} />,
};

/**
 * Options for the four questions only. The introduction, the loading step and the results get no
 * arrow from here.
 */
const question = ({ navigation }: QuizScreen) => ({
  headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
});

/** Asks four questions to find the kinds of credit card that suit the user. */
export function CreditCardQuizNavigator() {
  // `HEADER` comes last, so its close button wins over a right side set by the bare header.
  return (
    <Navigator screenOptions={{ ...useBareHeader(), ...HEADER }}>
      <Screen name={Route.CreditCardQuiz_Introduction} component={Introduction} />
      <Screen
        name={Route.CreditCardQuiz_DesiredBenefits}
        component={DesiredBenefits}
        options={question}
      />
      <Screen
        name={Route.CreditCardQuiz_ExpenditureAmount}
        component={ExpenditureAmount}
        options={question}
      />
      <Screen name={Route.CreditCardQuiz_PrimaryUse} component={PrimaryUse} options={question} />
      <Screen name={Route.CreditCardQuiz_CreditScore} component={CreditScore} options={question} />
      <Screen name={Route.CreditCardQuiz_Complete} component={Complete} />
      <Screen name={Route.CreditCardQuiz_Results} component={Results} />
    </Navigator>
  );
}
