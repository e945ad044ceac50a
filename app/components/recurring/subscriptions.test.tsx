/*
 * Tests the history, badge and offers of recurring charges, from pure functions up to rendered
 * components. The pure functions are called with small literal inputs, while the components are
 * rendered with partial records, cast to `never` to satisfy the types. The last test uses a whole
 * screen with scripted API responses, and follows a press through to the opened link, the modal
 * and the request.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { renderScreen } from '~/testing/renderScreen';
import { sleep } from '~/utilities/timing/sleep';
import { SubscriptionBillBadge } from './badge/SubscriptionBillBadge';
import { getBarScale } from './history/getBarScale';
import { getDateDifferenceText } from './history/getDateDifferenceText';
import { History } from './history/History';
import { prepareBarChartData } from './history/prepareBarChartData';
import { getEligibleOffers } from './offers/getEligibleOffers';
import { SubscriptionAlertProvider } from './offers/SubscriptionAlertProvider';
import { SubscriptionOfferAlert } from './offers/SubscriptionOfferAlert';

describe('the transaction history', () => {
  // Calendar months count, not days: December 31 and January 1 are one day apart but cover 2
  // months. From March 2023 to February 2024 is 11 months' difference plus 1, so 12, which gives
  // '1 year' without a '0 months' part.
  test.each([
    ['2024-03-31', '2024-03-01', '1 month'],
    ['2024-01-01', '2023-12-31', '2 months'],
    ['2024-02-10', '2023-03-10', '1 year'],
    ['2024-03-10', '2022-01-10', '2 years, 3 months'],
  ])('transactions from %s back to %s cover %s', (newest, oldest, text) => {
    expect(getDateDifferenceText([{ date: newest }, { date: oldest }])).toBe(text);
  });

  // Amounts are in cents, and a positive total is money spent: 1000 - 500 = 500 is '$5.00'. A
  // negative total reads as earned, or as paid for a liability account. Without transactions, a
  // manual charge gets an explanation and other charges get no text.
  test.each<[number[], object, string | null]>([
    [[1000, -500], {}, "You've spent $5.00 over 1 month"],
    [[-250_000, -250_000], {}, "You've earned $5,000 over 1 month"],
    [[-10_000], { isLiabilityAccount: true }, "You've paid $100 over 1 month"],
    [
      [],
      { manual: true },
      'This bill was created manually, there is no transaction history to show.',
    ],
    [[], {}, null],
  ])(
    'the transaction history shows a total only if the charge has transactions (amounts %j, charge %j)',
    async (amounts, charge, sentence) => {
      // Each amount is paired with a transaction that is ignored from everything. The expected
      // totals hold only if the history leaves out those 2500 cents but still counts what is
      // ignored just from the budget. An empty list of amounts also produces no ignored
      // transactions.
      const nodes = amounts.flatMap((amount) => [
        { amount, ignoredFrom: 'budget' },
        { amount: 2500, ignoredFrom: 'everything' },
      ]);
      const edges = nodes.map((node) => ({ node: { ...node, date: '2024-03-05' } }));
      await render(
        <History
          transactionConnection={{ edges } as never}
          transactionCount={edges.length}
          {...charge}
        />,
      );
      // The pattern matches any text, and `queryByText` throws if it finds several matches, so
      // this also checks that the sentence is the only text.
      expect(screen.queryByText(/./)?.props.children ?? null).toBe(sentence);
    },
  );

  test('a very high bar in a bar chart is cut off, so that the other bars stay visible', () => {
    const [entry] = prepareBarChartData({
      data: [{ label: '3', value: '$1,234,567.89' }],
      barColor: 'white',
    });
    // The value keeps the cents, while the label is rounded to whole dollars.
    expect(entry).toMatchObject({
      label: 'Mar',
      bars: [{ value: 123_456_789, outerLabel: '$1,234,568' }],
    });
    // 50,000 is more than 3 times 1200, so it is an outlier. The second highest bar then takes up
    // 75% of the height: 1200 / 0.75 = 1600.
    expect(getBarScale([900, 1200, 50_000])).toEqual({ top: 1600, bottom: 0 });
    expect(getBarScale([900, -300])).toEqual({ top: 900, bottom: -300 });
    // Zero does not count as a bar. That leaves two, too few to call one an outlier, so the top
    // stays at the highest amount.
    expect(getBarScale([0, 1200, 50_000]).top).toBe(50_000);
  });
});

// The order of precedence is trial, inactive, paid: an ended charge with a trial still says 'Free
// trial', and an ended charge that is paid says 'Inactive'. A submitted payment counts as paid,
// but a pending one gets no mark.
test.each([
  [{ active: true, has_active_trial: true }, 'paid', 'Free trial'],
  [{ active: false, has_active_trial: true }, null, 'Free trial'],
  [{ active: false }, 'paid', 'Inactive'],
  [{ active: true }, 'paid', 'Paid'],
  [{ active: true }, 'payment_submitted', 'Paid'],
  [{ active: true }, 'payment_pending', undefined],
])(
  'a charge’s badge says whether it is a free trial, inactive or paid (%j, payment status: %s)',
  async (charge, paymentStatus, mark) => {
    await render(
      <SubscriptionBillBadge
        position="test"
        subscription={{ _id: 7, alerts: [], ...charge } as never}
        viewer={{ subscriptionDismissedOffers: { edges: [] } } as never}
        paymentStatus={paymentStatus}
      >
        {null}
      </SubscriptionBillBadge>,
    );
    // `queryAllByLabelText` returns an empty array if nothing matches, so a missing mark becomes
    // undefined, as the last row expects.
    const marks = screen.queryAllByLabelText(/^(Free trial|Inactive|Paid)$/);
    expect(marks[0]?.props['accessibilityLabel']).toBe(mark);
  },
);

describe('the offers for a recurring charge', () => {
  // The default `inline` is an empty object, which is enough to make an offer eligible. Passing
  // null makes it ineligible.
  const offer = (_id: string, inline: unknown = {}) => ({
    _id,
    name: _id,
    offer_type: 'internet',
    placements: { inline, mobileAlert: null },
  });
  const dismissal = (service_offer_id: string, subscription_id = 7, placement = 'inline') => ({
    id: service_offer_id,
    service_offer_id,
    subscription_id,
    placement,
  });

  test('dismissing an offer hides it only for the same charge and in the same place', () => {
    // 'a' is dismissed here and 'd' has no inline content, so both disappear. 'b' was dismissed
    // for charge 8 and 'c' in another place, so both remain.
    const offers = getEligibleOffers(
      [dismissal('a'), dismissal('b', 8), dismissal('c', 7, 'alert')],
      {
        _id: 7,
        alerts: [offer('a'), offer('b'), offer('c'), offer('d', null)],
      },
    );
    expect(offers.map(({ serviceOfferId }) => serviceOfferId)).toEqual(['b', 'c']);
  });

  test('a charge keeps its visible offer when the user dismisses a different offer', async () => {
    // Must come before the first render, because the component draws its random number once and
    // keeps it. With three offers, 0.5 picks index floor(0.5 * 3) = 1, which is 'b'.
    jest.spyOn(Math, 'random').mockReturnValue(0.5);
    let shown: string | null | undefined;
    const withDismissed = (...ids: string[]) => (
      <SubscriptionAlertProvider
        position="test"
        subscription={
          { _id: 7, active: true, alerts: ['a', 'b', 'c'].map((id) => offer(id)) } as never
        }
        viewer={
          {
            subscriptionDismissedOffers: { edges: ids.map((id) => ({ node: dismissal(id) })) },
          } as never
        }
      >
        {({ alert }) => {
          // The alert's key is the offer's id, so the test can tell which offer was picked without
          // rendering the alert itself.
          shown = alert?.key;
          return null;
        }}
      </SubscriptionAlertProvider>
    );
    await render(withDismissed());
    expect(shown).toBe('b');
    // Rerendering keeps the component's state, which a new render would lose. The offers are now
    // 'b' and 'c', where 0.5 alone would pick index 1, 'c'. Only the remembered id keeps 'b'.
    await screen.rerender(withDismissed('a'));
    expect(shown).toBe('b');
    // The remembered offer is gone, so the pick falls back to the random number: floor(0.5 * 1) =
    // 0, which is 'c'.
    await screen.rerender(withDismissed('a', 'b'));
    expect(shown).toBe('c');
    jest.restoreAllMocks();
  });

  // The first flag is the expected `showBadge`, and the second says whether there is an alert.
  // They differ when a cancellation needs information: the badge shows, but the offer is held
  // back. An inactive charge gets neither.
  test.each([
    [{}, true, true],
    [{ alerts: [] }, false, false],
    [{ cancellationTicket: { status: 'needs_more_info' } }, true, false],
    [{ active: false }, false, false],
    [{ active: false, cancellationTicket: { status: 'needs_more_info' } }, false, false],
  ])(
    'an offer appears only for an active charge that needs no information from the user (%j)',
    async (fields, isAsking, hasOffer) => {
      const subscription = { _id: 7, active: true, alerts: [offer('a')], ...fields };
      const show = jest.fn(() => null);
      await render(
        <SubscriptionAlertProvider
          position="test"
          subscription={subscription as never}
          viewer={{ subscriptionDismissedOffers: { edges: [] } } as never}
        >
          {show}
        </SubscriptionAlertProvider>,
      );
      // Checks the last call because storing the picked offer's id during the first render makes
      // React render again, so the function can be called more than once.
      expect(show).toHaveBeenLastCalledWith({
        showBadge: isAsking,
        alert: hasOffer ? expect.anything() : null,
      });
    },
  );

  test.each([true, false])(
    'dismissing a partner’s offer opens a survey only if the survey’s experiment is on (on: %s)',
    async (asks) => {
      // The charge has no service, so its name comes from `custom_name`. The mobile title replaces
      // 'Lower', and the missing `actionText` leaves the default 'Learn more'. The API refuses the
      // dismissal, so that the path without a survey opens a modal too, the error alert.
      const { opened, service } = await renderScreen(
        () => (
          <SubscriptionOfferAlert
            position="test"
            subscription={{ _id: 7, custom_name: 'Cable', service: null } as never}
            parsedOfferData={{
              serviceOfferId: 'offer_2',
              offerName: 'Lower',
              type: 'internet',
              mobileAlert: null,
              message: 'The same for less',
              actionUrl: 'https://partner.example/cable',
              mobile: { title: 'Pay less for Cable' },
            }}
          />
        ),
        {
          route: Route.HomeStack_Subscription,
          api: {
            PartnershipsInlineDismissSurvey: {
              viewer: { experiment: { slug: `survey_${asks ? 'on' : 'off'}` } },
            },
            RecordOfferEvent: {},
            DismissOffer: Object.assign(new Error('Not now'), { name: 'REFUSED' }),
          },
        },
      );
      for (const text of ['Pay less for Cable', 'The same for less']) screen.getByText(text);
      externalLinks.reset();
      await fireEvent.press(screen.getByText('Learn more'));
      await waitFor(() => expect(externalLinks.calls).toHaveLength(1));
      expect(externalLinks.calls[0]?.args[0]).toBe('https://partner.example/cable');
      // Waits until two requests are sent: one tracks the press, and the other one asks whether to
      // show a survey.
      await waitFor(() => expect(service.requests).toHaveLength(2));
      // Lets the survey's response reach the component. Before that, the survey counts as off, and
      // a press on 'Dismiss' would send the dismissal directly.
      await act(() => sleep(0));
      await fireEvent.press(screen.getByText('Dismiss'));
      await waitFor(() => expect(opened).toHaveLength(1));
      const ids = { serviceOfferId: 'offer_2', subscriptionId: 7 };
      expect(opened[0]).toMatchObject(
        asks
          ? {
              name: Route.AppModal_SubscriptionOfferSurvey,
              params: { ...ids, serviceName: 'Cable' },
            }
          : { name: Route.AppModal_Alert, params: { message: 'Not now' } },
      );
      // With the survey on, the card must not send the dismissal itself. Otherwise it sends
      // exactly one, with the placement that `getEligibleOffers` filters by.
      expect(service.requestsOf('DismissOffer').map(({ variables }) => variables.input)).toEqual(
        asks ? [] : [expect.objectContaining({ ...ids, placement: 'inline' })],
      );
    },
  );
});
