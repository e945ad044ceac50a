/*
 * Lets the user choose and order the charts and cards of the dashboard. Both lists come from the
 * same hooks that feed the dashboard, and each has its own save function. The first save also
 * keeps the state from before the edit, and the report on closing compares it with the latest
 * state.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { Box, SafeAreaBox, ScreenTitle } from '~/component-library';
import { setDashboardCards } from '~/components/dashboard/setDashboardCards';
import { setSwipeyCards } from '~/components/dashboard/setSwipeyCards';
import { useDashboardCardsAPI } from '~/components/dashboard/useDashboardCardsAPI';
import { useSwipeyCards } from '~/components/dashboard/useSwipeyCards';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import { useAbTest } from '~/experiments/useAbTest';
import { useUserJourneyExperiment } from '~/experiments/useUserJourneyExperiment';
import { useQuery } from '~/graphql/useQuery';
import type { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { isDebtPaydownPlanEntrypointEnabled } from '~/models/debtPaydown/isDebtPaydownPlanEntrypointEnabled';
import { AICompanionToggle } from './AICompanionToggle';
import { CardList } from './CardList';
import { customizeDashboardEventTracking } from './customizeDashboardEventTracking';
import { DashboardConfigScreenDocument } from './DashboardConfigScreen.generated';
import type { CardItem } from './getCardActions';

/**
 * Stores each change on the phone at once. Analytics receives all changes together when the screen
 * closes.
 */
export function DashboardConfigScreen() {
  // Only the companion switch needs this query, so the card lists do not wait for it.
  const [{ data }] = useQuery({ query: DashboardConfigScreenDocument, isEssential: true });
  const charts = useSwipeyCards();
  // Hides the switches of cards that this user can never see.
  const canShow: Partial<Record<DashboardCardType, boolean>> = {
    debtPaydownPlan: isDebtPaydownPlanEntrypointEnabled(useAbTest('debtPaydownPlanCohort'), 'cta'),
    journeyCard: useUserJourneyExperiment().inAnyTestCohort,
    watchLists: useWatchListEntitlements().canViewWatchListsDashboard,
  };
  // Card types that are missing from `canShow` stay in the list; only false removes a card.
  const vertical = useDashboardCardsAPI().filter(({ cardType }) => canShow[cardType] ?? true);
  // Both lists share this scroll view, and Sortable needs its ref to scroll while a card is
  // dragged towards the edge.
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const all = [...charts.cards, ...vertical];

  // Stays null until the first change. Nothing on the screen depends on it, so a ref is enough.
  const beforeEdit = useRef<CardItem[] | null>(null);
  // An effect event sees `all` from the latest render, although the cleanup that calls it was
  // created on mount. A plain function would report the cards as they were at that time. If
  // nothing was changed, both states are the same array.
  const report = useEffectEvent(() =>
    customizeDashboardEventTracking({
      newCardState: all,
      previousCardState: beforeEdit.current ?? all,
    }),
  );
  // The empty dependency list delays the cleanup until the screen unmounts, instead of sending a
  // report after each edit.
  useEffect(() => () => report(), []);

  const saveCharts = (cards: CardItem[]) => {
    // Only the first change sets the snapshot: if the state goes from A to B to C, the report
    // compares A with C.
    beforeEdit.current ??= all;
    setSwipeyCards(cards);
  };
  // For a disabled card, a `hasRendered` of false becomes undefined, while true stays true.
  // Enabled cards are passed on as they are.
  const saveVertical = (cards: typeof vertical) => {
    beforeEdit.current ??= all;
    // Removes `hasRendered: false` from disabled cards. Otherwise, they would count as disabled
    // only temporarily, and the dashboard would enable them again.
    setDashboardCards(
      cards.map((card) =>
        card.isEnabled ? card : { ...card, hasRendered: card.hasRendered || undefined },
      ),
    );
  };

  // The chart list waits for `isSettled`, so that the user does not edit a list that may still
  // change. The companion switch stays hidden until the query says that its terms were accepted.
  return (
    <Box flex={1} color="qz-color-surface-subtle">
      <Animated.ScrollView ref={scroller}>
        <ScreenTitle
          p={3}
          title="Customize My Dashboard"
          description="Choose your cards and drag them into the order you want."
        />
        <SafeAreaBox edges={['bottom']} ph={2} pb={3}>
          {charts.isSettled && (
            <CardList
              title="Instant Insights"
              cards={charts.cards}
              requireOneCard
              scrollableRef={scroller}
              onChange={saveCharts}
            />
          )}
          <CardList
            title="Cards"
            cards={vertical}
            scrollableRef={scroller}
            onChange={saveVertical}
          />
          <AICompanionToggle isVisible={data?.viewer?.products.aiAgent?.termsAccepted ?? false} />
        </SafeAreaBox>
      </Animated.ScrollView>
    </Box>
  );
}
