import { LoadFailed } from '~/components/emptyState/LoadFailed';

/** Stands in for the list alone, so that the search above it keeps its text. */
export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailed
    title="The institutions didn’t load"
    description="Check your connection, then try again."
    onRetry={onRetry}
  />
);
