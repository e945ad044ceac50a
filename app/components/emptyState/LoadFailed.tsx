import { Button, Pictogram } from '~/component-library';
import { EmptyPage } from './EmptyPage';

interface Props {
  title: string;
  description?: string;
  onRetry: () => void;
}

/**
 * Shows that a screen could not load its data. Not needed for `isEssential` queries, because their
 * errors replace the whole page automatically.
 */
export const LoadFailed = ({
  title,
  description = 'Nothing was changed. Check your connection, then try again.',
  onRetry,
}: Props) => (
  <EmptyPage
    picture={<Pictogram name="networkError" size={80} />}
    title={title}
    description={description}
  >
    <Button label="Try again" width="full-width" onPress={onRetry} />
  </EmptyPage>
);
