/*
 * The contract between a quiz step and its host: the answer is optional, and the header is set
 * through navigation options.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { CreditCardQuizAnswers } from '~/models/offers/creditCardQuiz';

export interface QuizStepProps {
  onContinue: (answer?: CreditCardQuizAnswers) => void;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
}
