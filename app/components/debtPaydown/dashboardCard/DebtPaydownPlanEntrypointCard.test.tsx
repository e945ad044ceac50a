/*
 * Renders the entry card once for each row of a table, with analytics mocked. Every row sets an
 * experiment group, a plan and a debt signal, then checks the text, the amount and the reported
 * view. At the end it closes the card, if possible, and expects the invitation to be gone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { renderScreen } from '~/testing/renderScreen';
import { DebtPaydownPlanEntrypointCard } from './DebtPaydownPlanEntrypointCard';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

type Viewer = ComponentProps<typeof DebtPaydownPlanEntrypointCard>['viewer'];

/**
 * 30,000 less 18,000 leaves 12,000 cents, which the card shows as $120. The second account has
 * nothing left to pay, so the text counts 1 card instead of 2.
 */
const PLAN = {
  planId: 'plan',
  accounts: [{ leftToPayCents: 12_000 }, { leftToPayCents: 0 }],
  totalObligationCents: 30_000,
  totalPaidCappedCents: 18_000,
};

// The columns are the group, the plan, the debt signal, the expected text and the expected state,
// where null means hidden. The last row has both a plan and a signal, so only its group can hide
// the card.
test.each([
  ['ctas-and-more-menu', PLAN, false, /^1 card left to pay in/, 'Active'],
  ['existing-plan-users', null, true, /^Create your personalized/, 'Inactive'],
  ['ctas-and-more-menu', null, false, null, null],
  ['more-menu-only', PLAN, true, null, null],
])(
  'the debt card shows the user’s plan, suggests one, or is hidden (experiment group %s)',
  async (variant, plan, hasSignal, words, state) => {
    // The rows share one mock, and calls left from an earlier row would fail the exact comparison
    // below.
    jest.mocked(trackEvent).mockClear();
    const viewer = {
      id: 'me',
      debtPaydownMonthlyDetails: plan,
      debtPaydownDebtSignal: { hasSignal },
      creditCardDebtPaydownPlan: {
        slug: `credit-card-debt-paydown-plan-new-users-mar-2026_${variant}`,
      },
      creditAccounts: { edges: [] },
    } as unknown as Viewer;
    // The dismissal is stored outside the component, so without this reset a row that closes the
    // card could hide it in later rows.
    setDismissableValue('debtPaydownPlanEntryActivationCard', false);
    await renderScreen(
      () => (
        <DebtPaydownPlanEntrypointCard
          viewer={viewer}
          location="dashboard"
          entryPoint="Home Dashboard CTA"
          isVisible
        />
      ),
      { route: Route.Home_Dashboard },
    );

    // Without expected words, the pattern matches any text at all, so a count of 0 shows that the
    // card rendered none.
    expect(screen.queryAllByText(words ?? /./)).toHaveLength(words ? 1 : 0);
    expect(screen.queryAllByText('$120')).toHaveLength(state === 'Active' ? 1 : 0);
    // Comparing the whole list of calls also catches a view that is reported twice.
    expect(jest.mocked(trackEvent).mock.calls).toEqual(
      state
        ? [['Debt Paydown CTA Viewed', { screenName: 'dashboard', paydownPlanState: state }]]
        : [],
    );
    // `queryAllByText` returns an empty list if there is no such button, so rows without one skip
    // the loop.
    for (const button of screen.queryAllByText('Dismiss')) await fireEvent.press(button);
    expect(screen.queryByText(/^Create your personalized/)).toBeNull();
  },
);
