import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { CREDIT_SCORE_NAVIGATION_STATUS_RESET } from '~/state/slices/reports/creditScoreNavigationStatus';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { navigateToCreditScoreScreens } from './navigateToCreditScoreScreens';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/utilities/logger/logger');
jest.mock('~/state/credit/syncCreditScoreApi', () => ({
  syncCreditScoreApi: jest.fn(),
  waitForSyncStatusToSettle: async () => undefined,
}));

const opened = jest.fn();
const navProps = {
  navigateToMigrationModal: async () => opened('migration'),
  navigateToCreditScoreEnrollModal: async (params: object) => opened('enrolment', params),
  navigateToCreditScoreHomeScreen: async () => opened('score'),
};
const go = (isStillWanted?: () => boolean) =>
  navigateToCreditScoreScreens({ conversionScreen: 'MoreTab', navProps, isStillWanted });

beforeAll(() => void getStore());
beforeEach(() => {
  opened.mockClear();
  dispatch({ type: CREDIT_SCORE_NAVIGATION_STATUS_RESET });
});

const unverified = { isVerifiedWithExperian: false };

test.each([
  [{ requiresVelmorCreditMigration: true, subscriptionSource: 'former' }, ['migration']],
  [
    { ...unverified, subscriptionSource: null },
    ['enrolment', { isEnrolled: false, conversionScreen: 'MoreTab' }],
  ],
  [
    { ...unverified, subscriptionSource: 'velmor' },
    ['enrolment', { isEnrolled: true, conversionScreen: 'MoreTab' }],
  ],
  [{ isVerifiedWithExperian: true, subscriptionSource: 'velmor' }, ['score']],
  [null, ['score']],
])('"Credit Score" leads a user of the standing %j to the %j', async (standing, destination) => {
  jest.mocked(executeGraphQLQuery).mockResolvedValue({
    data: { viewer: standing && { experianSubscription: standing } },
  } as never);
  await go(() => false);
  expect(opened).not.toHaveBeenCalled();
  await go();
  expect(opened.mock.calls).toEqual([destination]);
});
