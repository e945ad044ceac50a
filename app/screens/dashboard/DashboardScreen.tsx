/*
 * Puts together the home dashboard: popups, banners, charts, cards and the buttons below them.
 * `useDashboardCardProps` supplies the scroll handler and the props that `useDashboardCards` takes
 * to build the charts and cards. Of the flags that come back, `hasLoaded` unlocks scrolling and
 * the pull indicator, and `mayLoadAll` admits the content below the cards. A separate query
 * supplies the cohorts that switch optional parts on.
 */
import { useScrollToTop } from '@react-navigation/native';
import { memo, type ReactNode, useDeferredValue, useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box, ScrollBox, useTheme } from '~/component-library';
import { useRequestContentCards } from '~/components/contentCards/useRequestContentCards';
import { useAppName } from '~/config/useAppName';
import { useQuery } from '~/graphql/useQuery';
import { useIsFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { announceFirstScreen } from '~/navigation/helpers/firstScreenDrawn';
import { Route } from '~/navigation/helpers/Route';
import { onDemand } from '~/utilities/react/onDemand';
import { usePollForContentCards } from './usePollForContentCards';
import { ConfirmPhoneBanner } from './around/ConfirmPhoneBanner';
import { CustomizeDashboardButton } from './around/CustomizeDashboardButton';
import { DashboardAccessibilityWrapper } from './around/DashboardAccessibilityWrapper';
import { MasterAccountRequiresAttentionAlert } from './around/MasterAccountRequiresAttentionAlert';
import { useHandleDeepLinks } from './around/useHandleDeepLinks';
import { useDashboardCardProps } from './cardList/useDashboardCardProps';
import { useDashboardCards } from './cardList/useDashboardCards';
import { DashboardScreenQueryDocument } from './DashboardScreenQuery.generated';
import { DashboardPopups } from './popups/DashboardPopups';
import { useRefreshDashboardControl } from './sync/useRefreshDashboardControl';

/**
 * The import sits inside the callback, so loading the dashboard's module doesn't load this card's
 * module with it.
 */
const FinancialGoalsBYOACard = onDemand(
  async () => (await import('./features/FinancialGoalsBYOACard')).FinancialGoalsBYOACard,
);
const FeedbackPrompt = onDemand(
  async () => (await import('~/components/feedback/FeedbackPrompt')).FeedbackPrompt,
);

/**
 * Stands outside the component, so that `useDashboardCards` receives the same array in each
 * render.
 */
const BELOW_CARDS = [FinancialGoalsBYOACard, FeedbackPrompt];

/**
 * A slug such as `x_on` counts as on and `x_off` as off. A missing cohort is off too, so optional
 * parts stay hidden until the query has answered.
 */
const isOn = (cohort: { slug: string } | undefined) => cohort?.slug.endsWith('_on') ?? false;

/** Renders its content after the charts, because users look at the charts first. */
const AfterCharts = ({ children }: { children: ReactNode }) => useDeferredValue(children, null);

/**
 * Takes no props, so with `memo` a new render of `DashboardTab` doesn't render it again. Only its
 * own hooks can do that.
 */
export const DashboardScreen = memo(function DashboardScreen() {
  const { onScroll, props } = useDashboardCardProps();
  const body = useRef<ScrollViewInstance>(null);
  // Pressing the tab of the dashboard while it is open scrolls this view back to the top.
  useScrollToTop(body);
  const [{ data }] = useQuery({ query: DashboardScreenQueryDocument });
  const viewer = data?.viewer;
  const { swipeyCards, dashboardCards, cardsViewer, hasLoaded, mayLoadAll, refetchCards } =
    useDashboardCards(props, BELOW_CARDS);
  const { refreshControl, pullIndicator } = useRefreshDashboardControl({ viewer, refetchCards });
  const isDark = useTheme().colorScheme === 'dark';
  const appName = useAppName();

  useHandleDeepLinks(viewer);
  useRequestContentCards();
  usePollForContentCards(isOn(viewer?.contentCardPollingEnabled));

  // Renders the dashboard again when the user opens or leaves it, so that the next effect checks
  // which cards are visible.
  useIsFocusedScreenRoute(Route.Home_Dashboard);
  // Has no dependency list, so it runs after each render of this component. Cards can come into
  // view without any scrolling, for example when loading ends, and calling the scroll handler here
  // covers that case.
  useEffect(() => {
    if (hasLoaded) onScroll();
  });
  // Depends on the flag alone, so further renders don't repeat the announcement. It would run
  // again only if the flag went back to false and then became true.
  useEffect(() => {
    if (mayLoadAll) announceFirstScreen();
  }, [mayLoadAll]);

  // `AfterCharts` gives null in its first render, and React then renders its children in a
  // deferred pass. Anything that must be there from the start, such as the banners and charts, has
  // to stay outside it.
  return (
    <>
      <DashboardPopups viewer={viewer} />
      <DashboardAccessibilityWrapper hasLoaded={hasLoaded}>
        <ScrollBox
          ref={body}
          testID="dashboard_scroll"
          flex={1}
          contentContainerStyle={{ flexGrow: 1 }}
          backgroundColor={isDark ? 'qz-color-surface-subtle' : undefined}
          collapsable={false}
          scrollEnabled={hasLoaded}
          scrollEventThrottle={100}
          refreshControl={refreshControl}
          onScroll={onScroll}
          onContentSizeChange={() => onScroll()}
        >
          {/* Adds the pull indicator only after loading. Earlier, the indicator would not find
              a view that scrolls. */}
          {hasLoaded && <Box zIndex={1}>{pullIndicator}</Box>}
          <ConfirmPhoneBanner viewer={cardsViewer} />
          <MasterAccountRequiresAttentionAlert viewer={cardsViewer} />
          {swipeyCards}
          <Box flexGrow={1} color="qz-color-surface-subtle">
            {/* Shows the cards and the buttons below them together, because cards that appear
                later would push the buttons down. */}
            <AfterCharts>
              {dashboardCards}
              {mayLoadAll && isOn(viewer?.financialGoalsBringYourOwnAccountVapor) && (
                <FinancialGoalsBYOACard />
              )}
              {mayLoadAll && (
                <FeedbackPrompt mh={2} mb={3} featureIdentifier="carvolin" featureName={appName} />
              )}
              <CustomizeDashboardButton
                viewer={viewer}
                hasLoaded={mayLoadAll}
                customizeDashboardButtonPrimaryOn={isOn(viewer?.customizeDashboardButtonPrimary)}
              />
            </AfterCharts>
          </Box>
        </ScrollBox>
      </DashboardAccessibilityWrapper>
    </>
  );
});
