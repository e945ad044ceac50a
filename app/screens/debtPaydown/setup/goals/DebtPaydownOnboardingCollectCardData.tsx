/*
 * Collects a monthly goal for each card, one carousel page at a time, then opens the review step
 * or saves the edited plan. The cards and the current index live in atoms that the swiper and the
 * forms read too. Typing updates the card list directly, and the total in the footer comes from
 * its own atom. Changing the index scrolls the carousel through an effect, and a swipe writes the
 * index back. "Continue" decides from the card list, not from the form's state, whether the user
 * can go on.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Input, useAccidentalPressGuard, useForm } from '~/component-library';
import type { PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import {
  DebtPaydownEditMode,
  DebtPaydownPlanOnboardingStep,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { DebtPaydownOnboardingScreen } from '../DebtPaydownOnboardingScreen';
import { type StepProps, useGoToStep } from '../stepNavigation';
import { CollectCardDataFooter } from './CollectCardDataFooter';
import { CollectCardDataSwiper, fieldOfCard } from './CollectCardDataSwiper';
import { useMinimumPayments } from './useMinimumPayments';
import { useSavePlan } from './useSavePlan';

/**
 * In cents, so goals range from $1 to $99,999. The form and `lacksGoal` share these limits, so
 * "Continue" never blocks on a limit that the field doesn't know.
 */
const BOUNDS = { minimum: 100, maximum: 9_999_900 };

/**
 * A missing goal counts as 0 and therefore falls below the minimum.
 */
const lacksGoal = ({ monthlyPayment = 0 }: DebtPaydownOnboardingAccount): boolean =>
  monthlyPayment < BOUNDS.minimum || monthlyPayment > BOUNDS.maximum;

export function DebtPaydownOnboardingCollectCardData(screen: StepProps) {
  const { mode = DebtPaydownEditMode.CREATE, jumpToCard } = screen.route.params ?? {};
  const [cards, setCards] = useAtom(debtPaydownPlanOnboarding.userAccountList);
  const [storedIndex, setIndex] = useAtom(debtPaydownPlanOnboarding.currentAccountIndex);
  const commitmentValue = useAtomValue(debtPaydownPlanOnboarding.totalMonthlyPayment);
  // The stored index can lie beyond the list: with 3 cards, a stored 5 becomes 2. For an empty
  // list the inner result is -1, which the outer `Math.max` raises to 0.
  const index = Math.max(0, Math.min(storedIndex, cards.length - 1));
  useAccidentalPressGuard(index);
  const carouselRef = useRef<PagedCarouselHandle>(null);
  const progressTracker = useSharedValue(index);
  const goTo = useGoToStep(screen);
  const { save, isSaving } = useSavePlan(mode);
  useMinimumPayments();

  useEffect(() => {
    // Compares with undefined because 0 is a valid target, the first card.
    if (jumpToCard !== undefined) setIndex(jumpToCard);
  }, [jumpToCard, setIndex]);
  // Scrolls the carousel when something else changes `index`, such as an edit button on the review
  // screen.
  useEffect(() => carouselRef.current?.scrollTo(index), [index]);

  const { formProps } = useForm({
    inputs: Object.fromEntries(
      cards.map(({ monthlyPayment }, position) => [
        fieldOfCard(position),
        Input.Text.Currency.config({
          ...BOUNDS,
          required: 'Enter a monthly goal',
          initialValue: monthlyPayment,
          centsMode: 'never',
          validateOnBlur: false,
        }),
      ]),
    ),
    // Each change of a monthly payment immediately updates `cards`, so nothing is left to submit.
    onSubmit: () => undefined,
  });

  // Works from the latest list instead of the rendered `cards`, so quick successive changes don't
  // overwrite each other.
  const updateAccount = (position: number, monthlyPayment: number | undefined) =>
    setCards((list) =>
      list.map((card, at) => (at === position ? { ...card, monthlyPayment } : card)),
    );

  // Brings the user to a card whose goal is missing or out of range and makes its field show the
  // error.
  const askFor = (position: number) => {
    const field = formProps[fieldOfCard(position)]!;
    // Validates only this field, so that cards that the user has not reached yet show no error.
    field.onChange(field.value);
    // When the position differs from the current one, the effect on `index` scrolls the carousel
    // there.
    setIndex(position);
  };

  // Checks the current card first, then moves one card on. With goals of 20000, undefined and
  // 5000, a press on the last card leads back to index 1, and only a press with all goals in range
  // leaves the screen.
  const goOn = () => {
    const card = cards[index];
    if (!card) return;
    if (lacksGoal(card)) return askFor(index);
    if (index < cards.length - 1) return setIndex(index + 1);
    // Swiping can skip cards without a check, so the last card has to look at the whole list.
    if (cards.some(lacksGoal)) return askFor(cards.findIndex(lacksGoal));
    Keyboard.dismiss();
    // Only a new plan has a review step. The edit modes save straight away.
    if (mode === DebtPaydownEditMode.CREATE) goTo(DebtPaydownPlanOnboardingStep.ReviewPlan);
    else save(cards);
  };

  return (
    <DebtPaydownOnboardingScreen
      title="How much will you pay each month?"
      description="Set a goal you can stick to."
      content={
        <CollectCardDataSwiper
          formProps={formProps}
          updateAccount={updateAccount}
          carouselRef={carouselRef}
          handleItemChange={setIndex}
          progressTracker={progressTracker}
        />
      }
      footer={
        <CollectCardDataFooter
          progressTracker={progressTracker}
          commitmentValue={commitmentValue}
          index={index}
          onTurn={(by) => carouselRef.current?.scrollTo(index + by)}
        />
      }
      isSubmitting={isSaving}
      disableContinue={cards.some(({ fetching }) => fetching)}
      onContinue={goOn}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_COLLECT_CARD_DATA}
    />
  );
}
