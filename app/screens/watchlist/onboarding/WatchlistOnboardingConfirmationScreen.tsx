/*
 * Ends the onboarding by showing the user's new watchlist above a footer with one button. It loads
 * the items for the month, turns them into cards, and shows a loader until the query has data. A
 * single card is shown alone in the middle, and any other number goes into the carousel.
 */
import type { ViewStyle } from 'react-native';
import {
  Card,
  SafeAreaBox,
  ScreenFooter,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxOverFooter,
  useMediaQueries,
} from '~/component-library';
import { getWatchListMonthVariables } from '~/components/watchlist/getWatchListMonthVariables';
import { useAllWatchListItems } from '~/components/watchlist/useAllWatchListItems';
import { WatchListCard } from '~/components/watchlist/WatchListCard';
import { WatchListItemCarousel } from '~/components/watchlist/WatchListItemCarousel';
import { useQuery } from '~/graphql/useQuery';
import { WatchListOnboardingConfirmationScreenDocument } from './WatchlistOnboarding.generated';

export function WatchlistOnboardingConfirmationScreen({
  navigateToNextScreen,
}: {
  navigateToNextScreen: () => void;
}) {
  const [{ data }] = useQuery({
    query: WatchListOnboardingConfirmationScreenDocument,
    variables: getWatchListMonthVariables(),
    isEssential: true,
  });
  // Called before the loader's early return, as hooks must be, so it also has to accept a viewer
  // that is still undefined.
  const cards = useAllWatchListItems({ viewer: data?.viewer });
  // The width is needed for a single card, which takes half the screen less 24. On a screen 390
  // wide that is 390 / 2 - 24 = 171.
  const { screenWidth } = useMediaQueries();
  // Undefined for an empty list as well as for several cards, so both cases reach the carousel.
  const only = cards.length === 1 ? cards[0] : undefined;
  // Waits for data and not for the viewer, so an answer without items still lets the user finish.
  if (!data) return <ScreenLoader loading />;
  return (
    <SafeAreaBox flex={1} edges={['top']} backgroundColor="qz-color-surface-subtle">
      <ScrollBoxOverFooter
        contentContainerStyle={CENTRED}
        footer={
          <ScreenFooter
            backgroundColor="qz-color-surface-subtle"
            slot={
              <ScreenTitle
                title="Your watchlist is ready on your dashboard"
                description="You can track your spending from your Watchlist from the Dashboard."
              />
            }
            topButton={{ label: 'Got it', size: 'xLarge', onPress: navigateToNextScreen }}
          />
        }
      >
        {only ? (
          <Card
            variant="secondary"
            backgroundColor="qz-color-fill-default"
            borderRadius="qz-dimension-border-radius-large"
            alignSelf="center"
            style={{ width: screenWidth / 2 - 24 }}
          >
            <WatchListCard watchListCard={only} />
          </Card>
        ) : (
          <WatchListItemCarousel watchListItems={cards} />
        )}
      </ScrollBoxOverFooter>
    </SafeAreaBox>
  );
}

/**
 * Growing to the full height gives the content room to be centred, while taller content can still
 * scroll.
 */
const CENTRED: ViewStyle = { flexGrow: 1, justifyContent: 'center' };
