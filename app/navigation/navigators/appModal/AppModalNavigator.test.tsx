import { act, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { openAnyModal } from '~/testing/openAnyModal';
import { renderScreen } from '~/testing/renderScreen';
import { AppModalNavigator } from './AppModalNavigator';

// Replaces each screen with the name of the frame around it, such as "full" or "sheet". Flows
// render their own frame.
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

/** Pages whose header has no close button, because the page's own content has one. */
const WITH_OWN_EXIT = [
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

/**
 * Returns whether an element is in a hidden header. A stack still renders a header that it hides.
 */
function isInHiddenHeader(element: TestInstance | null): boolean {
  return element !== null && (element.props.hidden === true || isInHiddenHeader(element.parent));
}

/** Returns whether the open modal is a full page without a close button in its header. */
function isPageWithoutExit(): boolean {
  const frame = screen.queryByTestId('frame', { includeHiddenElements })?.props.children;
  const wayOut = screen.queryByLabelText('Close Modal', { includeHiddenElements });
  return frame === 'full' && (!wayOut || isInHiddenHeader(wayOut));
}

test('every modal opens, and every full-page modal has a close button', async () => {
  await renderScreen(AppModalNavigator, { route: Route.App_Main });
  const { routeNames } = navigationRefs.appModal.current!.getState();
  const found: Route[] = [];
  for (const route of routeNames as Route[]) {
    if (route === Route.AppModal_Main) continue;
    await act(() => openAnyModal(route, {}));
    expect(navigationRefs.appModal.current!.getState().routes.at(-1)?.name).toBe(route);
    if (isPageWithoutExit()) found.push(route);
    await act(() => closeAppModal(route));
  }
  expect(found.sort()).toEqual(WITH_OWN_EXIT.sort());
}, 90_000);
