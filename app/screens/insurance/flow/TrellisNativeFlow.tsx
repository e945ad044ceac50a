/*
 * Chooses which step of the linking flow to show, from the account's state, two feature cohorts
 * and the user's progress. An unlinked user may first see an introduction, then the pane for
 * linking, then the loading screen; a user whose quotes are ready goes straight to them. Forcing
 * the pane skips both shortcuts, though not the introduction for an unlinked user.
 */
import { useState } from 'react';
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { TrellisNativeFlowDocument, type TrellisOfferQuery } from '../Trellis.generated';
import type { NavigateTo, TrellisParams } from '../TrellisParams';
import { TrellisLinkPane } from './TrellisLinkPane';
import { TrellisLoadingScreen } from './TrellisLoadingScreen';
import { TrellisNativeIntroScreen } from './TrellisNativeIntroScreen';

export interface TrellisFlowProps extends TrellisParams {
  setNavigationOptions: SetNavigationOptions;
  navigateTo: NavigateTo;
}

interface Props extends TrellisFlowProps {
  trellisQuotes: NonNullable<TrellisOfferQuery['viewer']>['trellisQuotes'];
}

export function TrellisNativeFlow({
  trellisQuotes,
  forceTrellisLinkPane = false,
  returnHomeOnClose,
  queryParams,
  navigateTo,
  setNavigationOptions,
}: Props) {
  const [{ data }] = useQuery({ query: TrellisNativeFlowDocument, isEssential: true });
  const [isIntroAccepted, setIsIntroAccepted] = useState(false);
  // Kept here because the pane that reports it is gone by the time the loading screen needs it. It
  // stays undefined if no policy was linked in this flow.
  const [isPartialData, setIsPartialData] = useState<boolean>();
  const { accountConnected, quotesLoaded } = trellisQuotes;
  const cohorts = data?.viewer;
  const shared = { queryParams, navigateTo, setNavigationOptions };

  useEffectOnce(
    () => navigateTo.quotes({ trellisQuotes, queryParams }),
    quotesLoaded && !forceTrellisLinkPane,
  );

  if (!accountConnected) {
    // Waits for the cohorts, or the pane could flash up before the introduction.
    if (!cohorts) return <ScreenLoader loading />;
    const hasIntro = cohorts.trellisNativeIntro.slug === 'trellis-native-flow-intro-screen_on';
    if (hasIntro && !isIntroAccepted) {
      return (
        <TrellisNativeIntroScreen
          handleOnPress={() => setIsIntroAccepted(true)}
          setNavigationOptions={setNavigationOptions}
        />
      );
    }
  }
  // Covers the moment until the effect above has replaced the screen.
  if (!forceTrellisLinkPane && quotesLoaded) return <ScreenLoader loading />;
  if (!forceTrellisLinkPane && accountConnected) {
    return (
      <TrellisLoadingScreen
        {...shared}
        returnHomeOnClose={returnHomeOnClose}
        isPartialData={isPartialData}
      />
    );
  }
  // Reached when forced or not yet connected. If forced on a connected account, the cohorts may
  // still be loading; the close button then shows until they arrive.
  return (
    <TrellisLinkPane
      {...shared}
      isForced={forceTrellisLinkPane}
      removeNavigationX={
        cohorts?.trellisNavigationXRemoval.slug === 'trellis-navigation-x-removal_on'
      }
      onIsPartialDataChange={setIsPartialData}
    />
  );
}
