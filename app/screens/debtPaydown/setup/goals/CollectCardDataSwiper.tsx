/*
 * Shows one goal form per card in a carousel and turns typed text into cents. The cards and the
 * starting page come from atoms, while the parent owns the form state and the carousel handle.
 * Typed text goes through `readGoal` to `updateAccount`, and a settled page goes to
 * `handleItemChange`. Leaving a field reports the card's goal to analytics.
 */
import { useAtomValue } from 'jotai';
import { type Ref, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { trackEvent } from '~/analytics/trackEvent';
import { Box } from '~/component-library';
import type { CurrencyFormProps } from '~/component-library/input/currencyInputConfig';
import { PagedCarousel, type PagedCarouselHandle } from '~/components/carousel/PagedCarousel';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { UserAccountForm } from './UserAccountForm';

interface Props {
  /**
   * Keyed by `fieldOfCard(index)`. It needs an entry for each card in the atom, because the lookup
   * below asserts that one exists.
   */
  formProps: Record<string, CurrencyFormProps>;
  updateAccount: (index: number, cents: number | undefined) => void;
  carouselRef: Ref<PagedCarouselHandle>;
  handleItemChange: (index: number) => void;
  progressTracker: SharedValue<number>;
}

const LEAST_HEIGHT = 320;

/**
 * The parent builds its form with this same function, so the keys on both sides match. They follow
 * the position in the list, not the account.
 */
export const fieldOfCard = (index: number): string => `monthlyPayment_${index}`;

/**
 * Converts whole dollars to cents: "$1,250" becomes "1250" and then 125000. Text without digits
 * gives undefined rather than 0, so a cleared field counts as having no goal.
 */
function readGoal(text: string): number | undefined {
  // Removes a decimal point too, so the text must not contain cents: "12.50" would be read as 1250
  // dollars. The parent sets `centsMode` to "never" for these fields.
  const digits = text.replace(/\D/g, '');
  return digits ? Number(digits) * 100 : undefined;
}

/**
 * Runs on blur with the card from the latest render. `submittedAmount` is in cents, and undefined
 * if the field is empty.
 */
const reportGoal = ({ account, monthlyPayment }: DebtPaydownOnboardingAccount) =>
  trackEvent('Debt Paydown Goal Commitment Submitted', {
    financialInstitution: account.institution.name,
    debtType: 'Credit Card',
    defaultAmount: null,
    submittedAmount: monthlyPayment,
  });

export function CollectCardDataSwiper({
  formProps,
  updateAccount,
  carouselRef,
  handleItemChange,
  progressTracker,
}: Props) {
  const cards = useAtomValue(debtPaydownPlanOnboarding.userAccountList);
  const current = useAtomValue(debtPaydownPlanOnboarding.currentAccountIndex);
  // The window width serves until the first layout reports the real one. Widths of 0 are ignored,
  // so the carousel keeps its last usable width.
  const [width, setWidth] = useState(useWindowDimensions().width);
  // The height of each card. Warnings and large text make a card higher, and the carousel must fit
  // the highest one.
  const [heights, setHeights] = useState<Record<number, number>>({});
  return (
    <Box onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      <PagedCarousel
        ref={carouselRef}
        data={cards}
        keyExtractor={({ account }) => account.id}
        width={width}
        height={Math.max(LEAST_HEIGHT, ...Object.values(heights))}
        peek={36}
        defaultIndex={current}
        progressTracker={progressTracker}
        onSnapToItem={handleItemChange}
        renderItem={({ item, index }) => (
          <Box
            ph={3}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => ({ ...known, [index]: layout.height }))
            }
          >
            <UserAccountForm
              index={index}
              formProps={formProps[fieldOfCard(index)]!}
              onUpdate={(text) => updateAccount(index, readGoal(text))}
              onBlur={() => reportGoal(item)}
            />
          </Box>
        )}
      />
    </Box>
  );
}
