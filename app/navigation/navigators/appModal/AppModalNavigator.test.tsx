import { act, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { openAnyModal } from '~/testing/openAnyModal';
import { renderScreen } from '~/testing/renderScreen';
import { AppModalNavigator } from './AppModalNavigator';

// Each feature's screen only tells which frame it stands in.
jest.mock('../screenFor', () => {
  const { Text, useScreenWrapperContext } =
    jest.requireActual<typeof import('~/component-library')>('~/component-library');
  const Probe = () => (
    <Text.CaptionSmall testID="frame">
      {useScreenWrapperContext().screenType ?? 'its own'}
    </Text.CaptionSmall>
  );
  return { screenFor: () => Probe };
});
jest.mock('../homeStack/HomeStackNavigator');

/** Pages whose frame has no way out, because their screen brings its own. */
const WITH_OWN_WAY_OUT = [
  Route.AppModal_AgentPhoneNumberOnboarding,
  Route.AppModal_FinEdCenterArticleView,
  Route.AppModal_FinEdCenterSlideshowView,
  Route.AppModal_FinEdCenterVideoView,
  Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator,
  Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator,
  Route.AppModal_FinancialGoalsMoneySelector,
  Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction,
  Route.AppModal_Goals,
  Route.AppModal_VelmorMoneyReferralsFork,
  Route.AppModal_VgsInputExample_Debug,
  Route.AppModal_WeeklyReview,
];

const includeHiddenElements = true;

/** A stack that draws no header keeps what would stand in it. */
function isInHiddenHeader(element: TestInstance | null): boolean {
  return element !== null && (element.props.hidden === true || isInHiddenHeader(element.parent));
}

/** A flow or an alert frames itself; whatever else stands in a page's frame needs a way out. */
function isPageWithoutWayOut(): boolean {
  const frame = screen.queryByTestId('frame', { includeHiddenElements })?.props.children;
  const wayOut = screen.queryByLabelText('Close Modal', { includeHiddenElements });
  return frame === 'full' && (!wayOut || isInHiddenHeader(wayOut));
}

test('every modal opens, and a page has a way out in its header or brings its own', async () => {
  await renderScreen(AppModalNavigator, { route: Route.App_Main });
  const { routeNames } = navigationRefs.appModal.current!.getState();
  const found: Route[] = [];
  for (const route of routeNames as Route[]) {
    if (route === Route.AppModal_Main) continue;
    await act(() => openAnyModal(route, {}));
    expect(navigationRefs.appModal.current!.getState().routes.at(-1)?.name).toBe(route);
    if (isPageWithoutWayOut()) found.push(route);
    await act(() => closeAppModal(route));
  }
  expect(found.sort()).toEqual(WITH_OWN_WAY_OUT.sort());
}, 90_000);
