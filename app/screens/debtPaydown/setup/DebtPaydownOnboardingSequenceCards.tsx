/*
 * Lets the user put the chosen cards in payoff order. The drag and drop list is given no cards,
 * only a way to report dragging, so the order passes through the shared `userAccountList` atom.
 * Continue turns the positions in that list into stored fields and starts data entry at the first
 * card.
 */
import { useAtom, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, LinkInline, Text } from '~/component-library';
import {
  DebtPaydownPlanOnboardingStep,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { showAlert } from '~/navigation/helpers/showAlert';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { DebtPaydownOnboardingScreen } from './DebtPaydownOnboardingScreen';
import { SequenceCardsDragAndDrop } from './SequenceCardsDragAndDrop';
import { type StepProps, useGoToStep } from './stepNavigation';

/**
 * `void` drops the result of `showAlert`, as nothing here depends on how the alert is closed.
 */
const explainStrategy = () =>
  void showAlert({
    title: 'Debt pay down strategy',
    message: (
      <Box gap={2}>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          The pay down method recommended is commonly referred to as debt snowball. This method
          orders debt accounts from the lowest to the highest balance.
        </Text.ParagraphRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          While you should still make all of your minimum payments across your accounts to remain in
          good financial standing, any additional payments should be made to the lowest balance
          account first. Research has shown the debt snowball method to have the greatest success
          outcomes.
        </Text.ParagraphRegular>
      </Box>
    ),
    buttons: [{ text: 'Got it' }],
  });

export function DebtPaydownOnboardingSequenceCards(screen: StepProps) {
  const [cards, setCards] = useAtom(debtPaydownPlanOnboarding.userAccountList);
  const setIndex = useSetAtom(debtPaydownPlanOnboarding.currentAccountIndex);
  // Disables Continue during a drag, so that an unfinished order cannot be saved.
  const [isDragging, setIsDragging] = useState(false);
  const goTo = useGoToStep(screen);
  const numberOfDebts = cards.length;
  // Depends on the count alone: reordering the cards does not send the event again, but a
  // different number of cards does.
  useEffect(() => {
    // Does not report an empty list, because leaving the setup clears the list while this screen is
    // still open.
    if (numberOfDebts > 0)
      trackEvent('Debt Paydown Onboarding Reorder Debts Screen Viewed', { numberOfDebts });
  }, [numberOfDebts]);

  const goOn = () => {
    // Order starts at 0, and exactly the first card gets the priority. For B, A, C the stored
    // `payoffOrder` is 0, 1, 2 and only B has `isPriority`. Both fields are overwritten on every
    // pass, so going back and reordering leaves no second priority card behind.
    setCards(
      cards.map((card, index) => ({ ...card, payoffOrder: index, isPriority: index === 0 })),
    );
    // The list may have a new order, so an index from an earlier pass could point to another card.
    // It is reset before data entry opens.
    setIndex(0);
    goTo(DebtPaydownPlanOnboardingStep.CollectCardData);
  };
  return (
    <DebtPaydownOnboardingScreen
      title="In what order do you want to pay down your cards?"
      description={
        <LinkInline
          textType="ParagraphLarge"
          color="qz-color-text-subtle"
          accessibilityHint="Show pay down strategy information"
          onPress={explainStrategy}
        >
          For example, you could pay off the card with the lowest balance first.{' '}
          <Text.WithLinkInline>Here's why.</Text.WithLinkInline>
        </LinkInline>
      }
      content={<SequenceCardsDragAndDrop setIsDragging={setIsDragging} />}
      disableContinue={isDragging}
      onContinue={goOn}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_SEQUENCE_CARDS}
    />
  );
}
