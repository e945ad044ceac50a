/*
 * Waits for the insurance quotes and shows the progress view meanwhile. It repeats the query for
 * as long as the service asks for a retry. Once the quotes are loaded, it moves on to the quotes
 * screen, tells the caller and renders nothing.
 */
import { useEffect } from 'react';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { makeUrlTrackingParams } from '~/utilities/links/makeUrlTrackingParams';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { TrellisLoadingScreenDocument } from '../Trellis.generated';
import type { NavigateTo, TrellisParams } from '../TrellisParams';
import { TrellisProgress } from './TrellisProgress';

interface Props extends TrellisParams {
  setNavigationOptions: SetNavigationOptions;
  navigateTo: Pick<NavigateTo, 'quotes'>;
}

export function TrellisLoadingScreen({
  setNavigationOptions,
  returnHomeOnClose,
  onQuotesLoaded,
  queryParams,
  navigateTo,
  isPartialData,
}: Props) {
  // Removes the close button that an earlier step may have left; TrellisProgress puts one back
  // after a long wait.
  useEffectOnce(() => setNavigationOptions({ headerShown: true, headerRight: () => null }));
  const [{ data, fetching, stale, refetching }, refetch] = useEnhancedQuery({
    query: TrellisLoadingScreenDocument,
    variables: { urlTrackingParams: makeUrlTrackingParams(queryParams), isPartialData },
    isEssential: true,
  });
  const trellisQuotes = data?.viewer?.trellisQuotes;
  const isLoaded = trellisQuotes?.quotesLoaded ?? false;

  useEffectOnce(() => {
    if (trellisQuotes) navigateTo.quotes({ trellisQuotes, queryParams });
    onQuotesLoaded?.();
  }, isLoaded);

  // Sends the next request at once, because the service itself delays each response.
  const shouldAsk = Boolean(trellisQuotes?.shouldRetry) && !fetching && !stale && !refetching;
  useEffect(() => {
    if (shouldAsk) refetch();
  }, [shouldAsk, refetch]);

  if (isLoaded) return null;
  return (
    <TrellisProgress
      setNavigationOptions={setNavigationOptions}
      returnHomeOnClose={returnHomeOnClose}
    />
  );
}
