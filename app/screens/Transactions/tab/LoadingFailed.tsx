/*
 * Tells the user that the list could not be loaded and offers another try, with a text that
 * depends on the kind of error.
 */
import type { CombinedError } from '@urql/core';
import { Button, Pictogram } from '~/component-library';
import { EmptyState } from '~/components/linking/EmptyState';

interface Props {
  /**
   * In urql, networkError is set when the request itself failed; errors that the service reports
   * in its answer leave it unset, and the text then blames our side.
   */
  error: CombinedError;
  onRetry: () => void;
}

/** Stands in for the list alone, so that the search above it keeps its text. */
export const LoadingFailed = ({ error, onRetry }: Props) => (
  <EmptyState
    picture={<Pictogram name="networkError" size={80} />}
    title={error.networkError ? 'We can’t connect right now' : 'Your transactions didn’t load'}
    description={
      error.networkError
        ? 'Your money is where you left it. Check your connection, then try again.'
        : 'Something went wrong on our side. Nothing was changed. Please try again.'
    }
  >
    <Button label="Try again" width="full-width" onPress={onRetry} />
  </EmptyState>
);
