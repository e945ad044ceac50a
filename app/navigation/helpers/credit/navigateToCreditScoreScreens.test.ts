/*
 * Checks which destination each credit status leads to. Only the service's answer, the sync and
 * the two openers are replaced, so the status passes through the real store on its way to the
 * navigation.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { CREDIT_SCORE_NAVIGATION_STATUS_RESET } from '~/state/slices/reports/creditScoreNavigationStatus';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { jumpToHomeScreen } from '../jumpToHomeScreen';
import { openModal } from '../openModal';
import { Route } from '../Route';
import { navigateToCreditScoreScreens } from './navigateToCreditScoreScreens';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/utilities/logger/logger');
// Counts the sync as settled at once, so that no case waits for it.
jest.mock('~/state/credit/syncCreditScoreApi', () => ({
  syncCreditScoreApi: jest.fn(),
  waitForSyncStatusToSettle: async () => undefined,
}));

jest.mock('../jumpToHomeScreen');
jest.mock('../openModal');

const go = (isStillWanted?: () => boolean) =>
  navigateToCreditScoreScreens({ conversionScreen: 'MoreTab', isStillWanted });
/**
 * Joins the calls of both openers, so that comparing the list also proves that nothing else was
 * opened.
 */
const getOpened = () =>
  [openModal, jumpToHomeScreen].flatMap((open) => jest.mocked(open).mock.calls);

beforeAll(() => void getStore());
// The cases share one store, so the status of one would otherwise carry over into the next.
beforeEach(() => {
  jest.clearAllMocks();
  dispatch({ type: CREDIT_SCORE_NAVIGATION_STATUS_RESET });
});

const unverified = { isVerifiedWithExperian: false };
const enrolment = (isEnrolled: boolean) => [
  Route.AppModal_CreditScoreEnroll,
  { enrollmentPath: 'DeepLink', conversionScreen: 'MoreTab', isEnrolled },
];

test.each([
  [
    { requiresVelmorCreditMigration: true, subscriptionSource: 'former' },
    [Route.AppModal_ExperianVelmorCreditMigration],
  ],
  [{ ...unverified, subscriptionSource: null }, enrolment(false)],
  [{ ...unverified, subscriptionSource: 'velmor' }, enrolment(true)],
  [{ isVerifiedWithExperian: true, subscriptionSource: 'velmor' }, [Route.Home_CreditReport]],
  [null, [Route.Home_CreditReport]],
])(
  'for a user with the credit status %j, “Credit Score” opens %j',
  async (standing, destination) => {
    // A null status makes the whole viewer null, which covers an answer without usable data.
    jest.mocked(executeGraphQLQuery).mockResolvedValue({
      data: { viewer: standing && { experianSubscription: standing } },
    } as never);
    // The user has left by the time the status is loaded, so nothing may open.
    await go(() => false);
    expect(getOpened()).toEqual([]);
    await go();
    expect(getOpened()).toEqual([destination]);
  },
);
