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
    // Blames the connection only if no response arrived. A response that cannot be read also sets
    // `networkError`.
    {...(error.networkError && !error.response ? UNREACHABLE : REFUSED)}
    onRetry={onRetry}
  />
);
