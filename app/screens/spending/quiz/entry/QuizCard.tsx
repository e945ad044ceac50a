/*
 * Puts the quiz entry in a card that opens the quiz as a modal, and renders nothing once the card
 * is dismissed.
 */
import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, CardTitle } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { QuizEntryCard } from './QuizEntryCard';

function open(): void {
  trackEvent('Spending Quiz Opened');
  void openModal(Route.SpendingQuiz);
}

export const QuizCard = memo(function QuizCard() {
  // Reads the same key that the title's dismiss action writes. If the two strings differed,
  // dismissing would not hide the card.
  if (useDismissedValue('spendingQuizIntro')) return null;
  return (
    <CardClickable
      mb={3}
      title={
        <CardTitle
          title="Quiz"
          rightContent="dismissable"
          onPress={() => dismiss('spendingQuizIntro')}
        />
      }
      slot={<QuizEntryCard />}
      onPress={open}
    />
  );
});
