import { Button, Pictogram } from '~/component-library';
import { EmptyState } from '~/components/linking/EmptyState';

/** Stands in for the list alone, so that the search above it keeps its text. */
export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyState
    picture={<Pictogram name="networkError" size={80} />}
    title="The institutions didn’t load"
    description="Check your connection, then try again."
  >
    <Button label="Try again" width="full-width" onPress={onRetry} />
  </EmptyState>
);
