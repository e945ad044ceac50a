/*
 * Pages a list by raising the number of items requested, and supplies the button or spinner for
 * its end. The caller owns that number and the query, and this hook only remembers whether the
 * user has asked for more.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Spinner } from '~/component-library';

interface Options {
  numResultsLoaded: number;
  numMatchingResults?: number | undefined;
  hasNextPage?: boolean | undefined;
  fetching: boolean;
  setFirst: (first: number) => void;
  analyticsName: string;
  label?: string | undefined;
}

const STEP = 10;

/**
 * Returns a "Load more" button for the end of a list. Pressing it requests the whole list again,
 * with more items.
 */
export function useMoreResultsLoader({
  numResultsLoaded,
  numMatchingResults = 0,
  hasNextPage,
  fetching,
  setFirst,
  analyticsName,
  label = 'Load more',
}: Options) {
  const [isAsked, setIsAsked] = useState(false);
  // Resets during rendering, once the request is over. The caller's fetching must therefore be
  // true as soon as setFirst takes effect, or the spinner disappears at once.
  if (isAsked && !fetching) setIsAsked(false);
  const loadMore = (): void => {
    trackEvent(`TransactionRule Loaded More ${analyticsName}`);
    setIsAsked(true);
    setFirst(numResultsLoaded + STEP);
  };
  // Either sign is enough. With 10 of 23 results loaded, 23 > 10 shows the button, and pressing it
  // requests 20.
  const hasMore = hasNextPage === true || numMatchingResults > numResultsLoaded;
  return {
    loadingMoreResults: isAsked,
    resultsLoader:
      isAsked || hasMore ? (
        <Box p={2} minHeight={72} alignItems="center" justifyContent="center">
          {isAsked ? (
            <Spinner size="small" />
          ) : (
            <Button variant="secondary" size="medium" label={label} onPress={loadMore} />
          )}
        </Box>
      ) : null,
  };
}
