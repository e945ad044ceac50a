/*
 * Frames the credit score page as a tab of the home screen. The `navigationTabScreen` flag travels
 * down to the overview, where it removes the top margin of the header card and lowers the plain
 * backdrop so that the gradient stays visible.
 */
import { GradientSurfaceSunbeam, HomeScreenHeaderLeft_Deprecated } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { Route } from '~/navigation/helpers/Route';
import { CreditScore } from './CreditScore';

export const CreditScoresTab = () => (
  <ScreenWrapper_Deprecated
    type="full"
    route={Route.Home_CreditReport}
    statusBarColor="transparent"
    backgroundColor="qz-color-surface-subtle"
  >
    <GradientSurfaceSunbeam height={375} />
    <HomeScreenPseudoHeader headerLeft={<HomeScreenHeaderLeft_Deprecated />} title="Credit Score" />
    <CreditScore navigationTabScreen />
  </ScreenWrapper_Deprecated>
);
