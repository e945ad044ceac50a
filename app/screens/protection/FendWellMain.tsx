/*
 * Loads the user's protection data and shows it under a header that switches between the
 * protection cards and the savings history. The outer component owns the query and passes its
 * result and a refetch function down; the inner one keeps the selected view and sets the
 * navigation title. Until a viewer arrives, a loader takes the place of both views.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { usePartnerUserId } from '~/components/offers/usePartnerUserId';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { markStale } from '~/graphql/markStale';
import { useQuery } from '~/graphql/useQuery';
import { makeUrlTrackingParams } from '~/utilities/links/makeUrlTrackingParams';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { FendWellMainDocument, FendWellMainInnerFragmentDoc } from './FendWell.generated';
import { FendWellHeader, type FendWellView } from './header/FendWellHeader';
import { History } from './history/History';
import { insuranceTracking } from './insuranceTracking';
import { Protect } from './Protect';

export interface FendWellParams {
  /**
   * If this is "Brisk Money", the text about payment methods uses this name instead of "FendWell".
   * Other values have no effect.
   */
  title?: string;
  /**
   * Picks only the view shown at first; changing it after mounting has no effect, because it just
   * seeds the state.
   */
  showHistory?: boolean;
  headerTitle?: string;
}

interface Props {
  route: { params?: FendWellParams | undefined };
  setNavigationOptions: (options: { headerTitle: string }) => void;
}

interface InnerProps extends FendWellParams, Omit<Props, 'route'> {
  viewer: FragmentType<typeof FendWellMainInnerFragmentDoc> | null | undefined;
  refetch: () => void;
}

function FendWellMainInner({
  title,
  headerTitle = 'FendWell',
  showHistory,
  setNavigationOptions,
  refetch,
  ...props
}: InnerProps) {
  const [view, setView] = useState<FendWellView>(showHistory ? 'history' : 'protect');
  // An effect event sees the latest `setNavigationOptions` without being a dependency. The effect
  // therefore runs again only when the title text changes, not when the parent passes a new
  // function on a render.
  const setTitle = useEffectEvent((text: string) => setNavigationOptions({ headerTitle: text }));
  useEffect(() => setTitle(headerTitle), [headerTitle]);

  // This return must stay below the hooks above, since React needs the same hooks in the same
  // order on every render.
  if (!props.viewer) return <ScreenLoader loading />;
  const viewer = getFragment(FendWellMainInnerFragmentDoc, props.viewer);
  return (
    <Box flex={1}>
      <FendWellHeader
        percentProtected={viewer.protection.percentProtected}
        saved={viewer.protection.totalSavings}
        hasHistory={viewer.carvolinSavings.length > 0}
        currentView={view}
        changeView={setView}
      />
      {view === 'protect' ? (
        <Protect viewer={viewer} title={title} refetch={refetch} />
      ) : (
        <History viewer={viewer} />
      )}
    </Box>
  );
}

export function FendWellMain({ route, setNavigationOptions }: Props) {
  const urlTrackingParams = makeUrlTrackingParams(insuranceTracking(usePartnerUserId() ?? ''));
  const [{ data }, refetch] = useQuery({
    query: FendWellMainDocument,
    variables: { urlTrackingParams },
    isEssential: true,
  });
  // Reloads the data when the user returns, because enrolling ends with a link in an email, outside
  // the app.
  useAppStateListener((state) => {
    // Other states, such as going to the background, are ignored.
    if (state === 'active') markStale('protection');
  });
  return (
    <FendWellMainInner
      {...route.params}
      viewer={data?.viewer}
      setNavigationOptions={setNavigationOptions}
      refetch={() => refetch()}
    />
  );
}
