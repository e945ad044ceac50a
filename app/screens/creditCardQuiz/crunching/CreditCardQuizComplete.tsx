/*
 * Loads the viewer's name and passes the first name to the closing animation of the quiz. If the
 * app leaves the active state meanwhile, the quiz continues at once with the name known so far.
 */
import { memo } from 'react';
import { getNames } from '~/analytics/getNames';
import { useQuery } from '~/graphql/useQuery';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import type { QuizStepProps } from '../QuizStepProps';
import { CreditCardQuizCompleteUI } from './CreditCardQuizCompleteUI';
import { GetFirstNameDocument } from './GetFirstName.generated';

export const CreditCardQuizComplete = memo(function CreditCardQuizComplete({
  onContinue,
}: Pick<QuizStepProps, 'onContinue'>) {
  const [{ data, fetching }] = useQuery({
    query: GetFirstNameDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Until data arrives, an empty string stands in for the name.
  const { firstName } = getNames(data?.viewer?.name ?? '');
  useAppStateListener((state) => state !== 'active' && onContinue({ firstName }));
  return (
    <CreditCardQuizCompleteUI isLoading={fetching} firstName={firstName} onContinue={onContinue} />
  );
});
