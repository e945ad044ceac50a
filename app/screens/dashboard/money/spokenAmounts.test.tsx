/*
 * Checks that dashboard cards whose button has its own label still announce the amount they
 * display. Each row of the table gives the label, the expected amount and the card to render. The
 * shared test body finds the button by that label and compares the amount with both its visible
 * text and its accessibility value.
 */
import { screen, within } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactElement } from 'react';
import { CreditScoreCard } from '~/components/credit/chartCard/CreditScoreCard';
import { NetWorthCard } from '~/components/netWorth/dashboardCard/NetWorthCard';
import { Route } from '~/navigation/helpers/Route';
import { setIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { renderScreen } from '~/testing/renderScreen';
import { UpcomingCardItem } from './upcoming/UpcomingCardItem';

/**
 * Cash of 1,234,500 cents and no debts make the expected $12,345.
 */
const wealthy = {
  id: 'u',
  attributes: { id: 'a', growActivated: true },
  netWorth: {
    netWorthHistory: [],
    assets: [{ id: 'cash', type: 'cash', includeInNetWorth: true, valueCents: 1_234_500 }],
    debts: [],
  },
};

/**
 * The date of tomorrow leads to the label “Gym tomorrow”. The amount fluctuates, so 1549 cents are
 * expected as ~$15.49, with a tilde.
 */
const charge = {
  id: 'c',
  paymentStatus: null,
  chargeAmount: 1549,
  chargeDate: DateTime.now().plus({ days: 1 }).toISODate(),
  chargeAmountFluctuates: true,
  subscription: {
    id: 's',
    custom_name: 'Gym',
    isIncome: false,
    active: true,
    colors: { base: 'green500', faded: 'green500', light: 'green500' },
  },
};

// The setting lives outside the rendered tree, so without this reset it would carry over to the
// next test.
afterEach(() => setIsScrambled(false));

// A label silences the text inside its button.
test.each<[string, string, ReactElement]>([
  ['Net Worth Card', '$12,345', <NetWorthCard key="" viewer={wealthy as never} />],
  ['Credit Score', '678', <CreditScoreCard key="" />],
  [
    'Gym tomorrow',
    '~$15.49',
    <UpcomingCardItem key="" viewer={{ id: 'u' } as never} item={charge as never} />,
  ],
])('the button "%s" says the %s that it shows', async (name, amount, card) => {
  // The demo comes with a credit score.
  setIsScrambled(true);
  // The response has no credit subscription, so the expected score of 678 has to come from the
  // demo.
  const viewer = { __typename: 'User', id: 'u', experianSubscription: null };
  await renderScreen(() => card, {
    route: Route.Home_Dashboard,
    api: { VelmorCreditScoresExperienceStatus: { viewer } },
  });
  // findByRole waits for the button, so a card may finish loading first.
  const button = await screen.findByRole('button', { name });
  // Both checks are needed: the first covers what is on the screen, the second what a screen
  // reader gets in addition to the label.
  expect(within(button).getByText(amount)).toBeOnTheScreen();
  expect(button).toHaveAccessibilityValue({ text: amount });
});
