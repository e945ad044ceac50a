/*
 * Checks that typing can continue without a pause when "Continue" moves from one card to the next.
 * It renders the real goals screen with two cards, types into the focused field before and after
 * the press, and reads the total.
 */
import { getAndroidField, getFocusedField, renderEdits, tapButton } from '~/testing/androidFields';
import { screen } from '@testing-library/react-native';
import { useHydrateAtoms } from 'jotai/utils';
import { Keyboard } from 'react-native';
import type { CardAccount } from '~/models/debtPaydown/planAccounts';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import type { StepProps } from '../stepNavigation';
import { DebtPaydownOnboardingCollectCardData } from './DebtPaydownOnboardingCollectCardData';

/**
 * Neither card has a goal yet, so the total comes only from what the test types.
 */
const CARDS = ['Big', 'Small'].map((name, payoffOrder) => ({
  account: { id: name, name, institution: { name: 'Harbor' } } as CardAccount,
  isPriority: payoffOrder === 0,
  payoffOrder,
}));

function Goals(props: StepProps) {
  // Fills the atom before the screen first reads it.
  useHydrateAtoms([[debtPaydownPlanOnboarding.userAccountList, CARDS]]);
  return <DebtPaydownOnboardingCollectCardData {...props} />;
}

test('digits that are typed right after "Continue" go to the next card', async () => {
  // `UserAccountForm` moves the focus at once only if the keyboard is visible. Otherwise it waits
  // for the slide, and "35" would reach the first card.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  await renderScreen(Goals, {
    route: Route.DebtManager_PaydownPlan_OnboardingCollectCardData,
    api: { DebtPaydownCollectCardDataLiabilities: { viewer: null } },
  });
  getAndroidField(await screen.findByLabelText('Monthly pay down goal')).tap();
  getFocusedField()!.type('200');
  tapButton(screen.getByLabelText('Continue'));
  await renderEdits();
  getFocusedField()!.type('35');
  await renderEdits();
  // 200 from the first card plus 35 from the second. Had both entries gone into one field, the sum
  // would differ.
  expect(screen.getByText('Total card payments: $235 / mo')).toBeTruthy();
});
