import type { CombinedError } from '@urql/core';
import { LoadFailed } from '~/components/emptyState/LoadFailed';

interface Props {
  error: CombinedError;
  onRetry: () => void;
}

const UNREACHABLE = {
  title: 'We can’t connect right now',
  description: 'Your accounts aren’t affected. Check your connection, then try again.',
};
const REFUSED = {
  title: 'Your transactions didn’t load',
  description: 'Something went wrong on our side. Nothing was changed. Please try again.',
};

/**
 * Shows an error in place of the list, not of the whole screen, so that the search field keeps its
 * text.
 */
export const LoadingFailed = ({ error, onRetry }: Props) => (
  <LoadFailed
    // If a response arrives but cannot be read, `networkError` is set, too, although the connection
    // works.
    {...(error.networkError && !error.response ? UNREACHABLE : REFUSED)}
    onRetry={onRetry}
  />
);
