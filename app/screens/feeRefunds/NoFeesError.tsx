import { Box, Button, ScreenTitle } from '~/component-library';
import { LoadFailed } from '~/components/emptyState/LoadFailed';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { useRefundableFees } from './useRefundableFees';

export interface FeeRefundProps {
  institutionId?: string | undefined;
  onSuccess: () => void;
}

/** Replaces the content of a refund step if there are no fees, or if they failed to load. */
export function NoFeesError({ state, retry }: ReturnType<typeof useRefundableFees>) {
  const closeModal = useCloseModal();
  return state === 'failed' ? (
    <LoadFailed title="Your fees didn’t load" onRetry={retry} />
  ) : (
    <Box flex={1} ph={4} pv={2} gap={2} justifyContent="center">
      <ScreenTitle
        title="All done!"
        description="It looks like you've already requested a refund for this fee."
      />
      <Button label="Go back" onPress={() => void closeModal()} />
    </Box>
  );
}
