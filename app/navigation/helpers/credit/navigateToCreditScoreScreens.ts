import {
  logNavigationToCreditScoreScreen,
  setCreditScoreNavigationStatusError,
} from '~/state/slices/reports/creditScoreNavigationStatus';
import type { AppThunk } from '~/state/store/AppStore';
import { bindActionCreator } from '~/state/store/bindActionCreator';
import { logger } from '~/utilities/logger/logger';
import { fetchCreditScoreNavigationState } from '~/state/credit/fetchCreditScoreNavigationState';
import { creditDestinations } from './creditDestinations';

interface Options {
  conversionScreen: string;
  navProps?: typeof creditDestinations;
  /**
   * Called after the user's credit status has loaded, which may take long. Return false if the user
   * has left, so that nothing opens.
   */
  isStillWanted?: () => boolean;
}

/**
 * Opens the credit score tab, or a step that the user must complete first, such as enrolling. If
 * the user's credit status can't be loaded, opens the tab.
 */
export const navigateToCreditScoreScreens = bindActionCreator(
  ({
    conversionScreen,
    navProps = creditDestinations,
    isStillWanted = () => true,
  }: Options): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      await fetchCreditScoreNavigationState().catch(() =>
        dispatch(setCreditScoreNavigationStatusError()),
      );
      if (!isStillWanted()) return;
      const { queryStatus, navigationStatus } = getState().reports.creditScoreNavigationStatus;
      const status = queryStatus === 'error' ? 'enrolled' : navigationStatus;

      if (status === 'needs_to_be_migrated') {
        dispatch(logNavigationToCreditScoreScreen('migration_screen'));
        void navProps.navigateToMigrationModal();
      } else if (status === 'not_enrolled' || status === 'enrolled_not_verified') {
        dispatch(logNavigationToCreditScoreScreen('modal_flow'));
        void navProps.navigateToCreditScoreEnrollModal({
          isEnrolled: status === 'enrolled_not_verified',
          conversionScreen,
        });
      } else {
        if (status === 'not_initialized')
          logger.error('Navigation status not_initialized after the navigationStatusPostQuery.');
        dispatch(logNavigationToCreditScoreScreen('home_screen'));
        void navProps.navigateToCreditScoreHomeScreen();
      }
    },
);
