/*
 * Introduces the watchlist with sample cards, a title and three benefits. The header arrow goes
 * back and the footer button goes on; where these lead is up to the navigator. Rendering the
 * screen also reports the watchListActivation step of the user journey.
 */
import {
  Box,
  ContentRow,
  HeaderArrow,
  Row,
  ScreenFooter,
  ScreenTitle,
  ScrollBoxOverFooter,
  useMediaQueries,
} from '~/component-library';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { SampleCards } from './SampleCards';

interface Props {
  navigateToNextScreen: () => void;
  navigateToPreviousScreen: () => void;
}

/**
 * Pairs of icon and text. The icon is also the React key of its row, so each one may appear only
 * once. The const assertion keeps the icon names as literal types, which plain strings would lose.
 */
const BENEFITS = [
  ['addCircle', 'Add categories, merchants and tags to your watchlist'],
  ['timeline', "Track how much you're spending for the current month"],
  ['moneyCut', 'Build better habits by staying on top of your spending'],
] as const;

export function WatchlistOnboardingGettingStartedScreen({
  navigateToNextScreen,
  navigateToPreviousScreen,
}: Props) {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.watchListActivation);
  // On a small screen the sample cards are left out to make room for the text. The header then
  // also loses its tint, which otherwise joins the background of the cards into one panel, and
  // shrinks from 100 to 80.
  const { isSmallScreen } = useMediaQueries();
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <Row
        height={isSmallScreen ? 80 : 100}
        ph={2}
        alignItems="flex-end"
        backgroundColor={isSmallScreen ? undefined : 'qz-color-data-primary-areafill'}
      >
        <HeaderArrow onPress={navigateToPreviousScreen} />
      </Row>
      <ScrollBoxOverFooter
        focusable
        footer={
          <ScreenFooter
            topButton={{ label: 'Get started', size: 'xLarge', onPress: navigateToNextScreen }}
          />
        }
      >
        {!isSmallScreen && <SampleCards />}
        <ScreenTitle
          title="Easily track your spending habits with a watchlist"
          ph={3}
          pt={3}
          pb={1}
        />
        {BENEFITS.map(([icon, text]) => (
          <ContentRow key={icon} icon={icon} label={{ text, numberOfLines: 2 }} />
        ))}
      </ScrollBoxOverFooter>
    </Box>
  );
}
