/*
 * Tests the credit score page together with the store. Some tests render `OverviewScreen` with
 * given scores and a stored report; others render `CreditScore` and let mocked replies or a stored
 * error lead to a message, an alert or the locked page. Modals are read from `opened`, while
 * navigation and external links are mocks whose last call is checked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { RESET_SESSION } from '~/api/sessionConstants';
import { AccountClassification, AccountStatus } from '~/models/credit/bureauValues';
import { OfferCategory } from '~/models/credit/offerCategories';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Route } from '~/navigation/helpers/Route';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { UNREACHABLE } from '~/state/credit/reloadWhenReachable';
import {
  setBasicCreditData,
  setCreditAlertCount,
  setCreditFulfillmentFailure,
  setFullCreditReportData,
  setOfferEligibility,
} from '~/state/slices/reports/creditActions';
import { setVelmorHistoricalCreditUnexpectedError } from '~/state/slices/reports/velmorHistoricalCreditDataStatus';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScore } from './CreditScore';
import { OverviewScreen } from './OverviewScreen';

jest.mock('~/analytics/trackOfferEvent');
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/navigation/helpers/openExternalLink');

/**
 * Counts back from today, so ages stay the same whenever the tests run.
 */
const months = (count: number) => DateTime.now().minus({ months: count }).toISODate();

/**
 * Opened 84 months ago, which gives the "7yrs" of the account age.
 */
const card = {
  classification: AccountClassification.Revolving,
  open_closed: AccountStatus.Open,
  date_opened: months(84),
  balance: 400,
  limit: 1000,
};
/**
 * Its balance shows whether closed cards are left out: three open cards use 1200 of 3000, or 40%,
 * while counting this one would give 2100 of 4000, or 52.5%.
 */
const closed = { ...card, open_closed: AccountStatus.Closed, balance: 900 };
/**
 * Inherits the open status of `card`. The offers for "Auto" depend on its type.
 */
const loan = {
  ...card,
  classification: AccountClassification.Installment,
  name: 'TOYOTA MOTOR',
  type: 'Auto Loan',
  payment_histories: [{ calendar_year: '2020', April: 'OK' }],
};
/**
 * Four accounts are open and one is closed. A public record from 200 months ago still counts,
 * hence the 2 derogatory marks.
 */
const report = {
  report_date: months(1),
  accounts: [card, card, card, loan, closed].map((account, originalIndex) => ({
    ...account,
    originalIndex,
    identifyingHash: String(originalIndex),
  })),
  inquiries: Array.from({ length: 3 }, () => ({ date_of_inquiry: months(3) })),
  public_records: [{ filed_date: months(3) }, { filed_date: months(200) }],
};
/**
 * Newest first, as `OverviewScreen` expects. The step from 688 to 700 is the "up 12 points" below.
 */
const scores = [
  { score: '700', score_date: months(3) },
  { score: '688', score_date: months(4) },
];

/**
 * An offer has no requirements unless `more` adds some. With the threshold at 700, a score of 700
 * gets the "for you" title.
 */
const offer = (name: string, more: object = {}) => ({
  __typename: 'CreditScorePlacementOffer',
  name,
  slug: name.toLowerCase(),
  title: { value: `${name} for you`, creditThreshold: 700, lowScoreValue: `${name} for all` },
  description: { value: `About ${name}` },
  cta: { value: `Get ${name}` },
  action: { __typename: 'CreditOfferActionLink', url: `https://offers.test/${name}` },
  ...more,
});
const forKinds = (requirement: object) => ({ creditBasedOfferCategoryRequirement: requirement });
/**
 * The threshold is one point above the user's score, so the title for lower scores appears.
 */
const insurance = {
  slug: 'car-insurance',
  title: { value: 'Insurance for you', creditThreshold: 701, lowScoreValue: 'Insurance for all' },
  action: {
    __typename: 'CreditOfferActionModal',
    name: Route.AppModal_TrellisOfferIntro,
    args: { source: 'credit' },
  },
};

/** Some of these offers match the test user, who has a score of 700 and an open car loan. */
const offers = [
  offer('Savings', { creditScoreRequirement: { gte: 700, lt: 701 } }),
  offer('Repair', { creditScoreRequirement: { lt: 700 } }),
  offer('Gold', { creditScoreRequirement: { gte: 701 } }),
  offer('Refinancing', forKinds({ or: ['Home', 'Auto'] })),
  offer('Mortgage', forKinds({ or: ['Home'] })),
  offer('Bundle', forKinds({ and: ['Home', 'Auto'] })),
  offer('Insurance', insurance),
];

const FAILURE = {
  date: months(0),
  originalMessage: null,
  publicMessage: 'Your file is frozen.',
  warrantsReenrollment: true,
};

test('the credit overview shows both the user’s grade for each credit factor and matching offers', async () => {
  getStore();
  setBasicCreditData(scores);
  setFullCreditReportData(report);
  setCreditAlertCount({ count: 7 });
  // Loading a newer report has failed, but the overview must still show the existing one.
  setCreditFulfillmentFailure(FAILURE);
  // The stored offer categories are older than the report, so the overview must update them.
  setOfferEligibility({ eligibleCategories: [OfferCategory.Home], updatedAt: months(2) });
  const { opened } = await renderScreen(
    () => <OverviewScreen basicScoreData={scores} navigationTabScreen={false} />,
    {
      route: Route.HomeStack_CreditScoreAccountMix,
      api: { CreditOffers: { viewer: { offers } } },
    },
  );
  expect(screen.getByLabelText('up 12 points')).toBeTruthy();

  // Each label combines grade, value and impact, so one lookup checks all three for a factor.
  for (const [label, route] of [
    ['Card Usage, grade C, 40%, High Impact', Route.HomeStack_CreditScoreCardUsage],
    ['Payment History, grade A, Great, High Impact', Route.HomeStack_CreditScorePaymentHistory],
    ['Account Age, grade A, 7yrs, Medium Impact', Route.HomeStack_CreditScoreAccountAge],
    ['Account Mix, grade C, 4 Open, Low Impact', Route.HomeStack_CreditScoreAccountMix],
    ['Hard Inquiries, grade C, 3, Low Impact', Route.HomeStack_CreditScoreHardInquiries],
    ['Derogatory Marks, grade C, 2, High Impact', Route.HomeStack_CreditScoreDerogatoryMarks],
  ] as const) {
    await fireEvent.press(screen.getByLabelText(label));
    expect(navigateHomeStack).toHaveBeenLastCalledWith(route);
  }
  await fireEvent.press(screen.getByText('7 Recent Events'));
  expect(navigateHomeStack).toHaveBeenLastCalledWith(Route.HomeStack_CreditScoreRecentEvents);

  // Changes the store while the page is mounted, which shows that the row follows the count.
  await act(async () => setCreditAlertCount({ count: 1 }));
  screen.getByText('1 Recent Event');
  await act(async () => setCreditAlertCount({ count: 0 }));
  screen.getByText('View Credit Events');

  const titles = await screen.findAllByText(/ for (you|all)$/);
  const names = titles.map(({ props }) => props.children);
  // Only the first place is fixed. The sets that follow ignore the order of the rest.
  expect(names[0]).toBe('Insurance for all');
  // Savings accepts exactly 700; Repair needs less and Gold needs more. Refinancing accepts the
  // car loan, but Mortgage and Bundle need a home loan. Had the stored Home category stayed in
  // force, Mortgage would show up here.
  expect(new Set(names)).toEqual(
    new Set(['Insurance for all', 'Refinancing for you', 'Savings for you']),
  );
  await fireEvent.press(screen.getByText('Get Refinancing'));
  expect(openExternalLink).toHaveBeenLastCalledWith('https://offers.test/Refinancing');
  expect(trackOfferEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'click', serviceOfferName: 'Refinancing' }),
  );
  await fireEvent.press(screen.getByText('Get Insurance'));
  // The modal gets the `args` of the offer plus a placement. Comparing the whole list also shows
  // that no earlier press opened a modal.
  await waitFor(() =>
    expect(opened).toEqual([
      {
        name: Route.AppModal_TrellisOfferIntro,
        params: { placement: 'credit_reports_offer', source: 'credit' },
      },
    ]),
  );
});

test('without credit accounts, the credit overview says so and shows no grades', async () => {
  getStore();
  // A failure would take the place of the message about missing accounts.
  setCreditFulfillmentFailure(null);
  setFullCreditReportData({ accounts: [] });
  await renderScreen(() => <OverviewScreen basicScoreData={scores} navigationTabScreen={false} />, {
    route: Route.HomeStack_CreditScoreAccountMix,
  });
  expect(screen.getByText(/^Your credit profile shows no credit accounts/)).toBeTruthy();
  expect(screen.queryByText('Credit Report Card')).toBeNull();
});

test('the credit overview explains why the credit report or the credit score is missing', async () => {
  getStore();
  setFullCreditReportData(null);
  setCreditFulfillmentFailure(FAILURE);
  // The mocked reply has no viewer, so a refetch brings no report that would replace the
  // explanation.
  const open = (basicScoreData: typeof scores) =>
    renderScreen(
      () => <OverviewScreen basicScoreData={basicScoreData} navigationTabScreen={false} />,
      { route: Route.HomeStack_CreditReport, api: { CreditReport: { viewer: null } } },
    );
  // A single score has nothing to be compared with, hence the "No change" below.
  const { unmount } = await open(scores.slice(0, 1));
  await screen.findByText('Your file is frozen.');
  screen.getByText('No change');
  await unmount();
  // The code stands in front of two valid scores. The first entry alone decides, so no older score
  // is shown in its place.
  await open([{ score: '9002', score_date: months(0) }, ...scores]);
  await screen.findByText(/^We couldn't find enough credit history/);
  expect(screen.queryByTestId('credit-score')).toBeNull();
});

test('if the service explains why the credit scores are unavailable, the app shows this explanation', async () => {
  // Scores left from an earlier test could bring up the overview instead of the message.
  getStore().dispatch({ type: RESET_SESSION });
  // The name sets this error apart: the plain `Error('Down')` in the last test leads to a general
  // text instead of its own message.
  const refusal = Object.assign(new Error('Experian rests until Monday.'), {
    name: 'VELMOR_CREDIT_RATE_LIMIT_ERROR',
  });
  await renderScreen(CreditScore, {
    route: Route.HomeStack_CreditReport,
    api: { BasicCreditData: refusal },
  });
  await screen.findByText('Experian rests until Monday.');
});

test('without an internet connection, the credit score page says so instead of opening an alert', async () => {
  getStore().dispatch({ type: RESET_SESSION });
  getStore().dispatch(setVelmorHistoricalCreditUnexpectedError(UNREACHABLE));
  const { opened } = await renderScreen(CreditScore, { route: Route.HomeStack_CreditReport });
  screen.getByText(/^We can’t connect right now/);
  // Lets pending effects and promises finish, so an alert would have had the chance to open before
  // the check.
  await act(async () => {});
  expect(opened).toEqual([]);
});

test('each failed attempt to load the credit score opens an alert', async () => {
  getStore().dispatch({ type: RESET_SESSION });
  const { opened, service } = await renderScreen(CreditScore, {
    route: Route.HomeStack_CreditReport,
    api: { BasicCreditData: new Error('Down') },
  });
  await waitFor(() => expect(opened).toMatchObject([{ params: { title: 'Hmm...' } }]));
  screen.getByText(/^We're having trouble fetching your credit data/);
  // Starts a new load. While it runs, the page is not stuck, which clears the mark of the first
  // alert, and the second failure then opens another.
  await act(async () => onEnrollmentChanged());
  await waitFor(() => expect(opened).toHaveLength(2));

  // The user is not verified, so the next load ends in the locked page even though the reply holds
  // no scores.
  const experianSubscription = { isVerifiedWithExperian: false, supportPhoneNumber: '8005550177' };
  const viewer = { experianSubscription };
  service.answer({
    BasicCreditData: { viewer },
    VelmorCreditScoresExperienceStatus: { viewer },
    SyncVelmorExperianUser: {},
  });
  await act(async () => onEnrollmentChanged());
  await fireEvent.press(await screen.findByText('Get Your Score'));
  // The third entry is the enrollment modal and not another alert, because a locked page does not
  // count as stuck.
  await waitFor(() => expect(opened).toHaveLength(3));
  expect(opened[2]).toMatchObject({
    name: Route.AppModal_CreditScoreEnroll,
    params: { isEnrolled: false, supportPhoneNumber: '8005550177' },
  });
});
