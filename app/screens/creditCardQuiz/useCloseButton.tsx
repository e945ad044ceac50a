import { AppModalCloseButton_Deprecated, type ColorName } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { QuizStepProps } from './QuizStepProps';

/** Adds a close button to the header of a step. The button closes the whole quiz. */
export const useCloseButton = (
  setNavigationOptions: QuizStepProps['setNavigationOptions'],
  color?: ColorName,
): void =>
  useEffectOnce(() =>
    setNavigationOptions({
      headerRight: () => (
        <AppModalCloseButton_Deprecated
          routeName={Route.AppModal_CreditCardQuiz}
          {...(color && { color })}
        />
      ),
    }),
  );
