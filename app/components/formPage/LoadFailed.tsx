import { Button, Pictogram } from '~/component-library';
import { EmptyState } from '~/components/linking/EmptyState';

/** For a screen that handles its query's failure itself. */
export const LoadFailed = ({ title, onRetry }: { title: string; onRetry: () => void }) => (
  <EmptyState
    picture={<Pictogram name="networkError" size={80} />}
    title={title}
    description="Nothing was changed. Check your connection, then try again."
  >
    <Button label="Try again" onPress={onRetry} />
  </EmptyState>
);
