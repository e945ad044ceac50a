/*
 * Takes the place of a fee refund step that can't go on. A failed load offers another try; every
 * other state, loading included, reads as a refund already requested, so the caller must draw this
 * only once it knows that there is no fee.
 */
import { Box, Button, ScreenTitle } from '~/component-library';
import { LoadFailed } from '~/components/formPage/LoadFailed';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { useRefundableFees } from './useRefundableFees';

export interface FeeRefundProps {
  institutionId?: string | undefined;
  onSuccess: () => void;
}

/** Stands in for a step that has no fee to speak of. */
export const NoFeesError = ({ state, retry }: ReturnType<typeof useRefundableFees>) =>
  state === 'failed' ? (
    <LoadFailed title="Your fees didn’t load" onRetry={retry} />
  ) : (
    <Box flex={1} ph={4} pv={2} gap={2} justifyContent="center">
      <ScreenTitle
        title="All done!"
        description="It looks like you've already requested a refund for this fee."
      />
      <Button label="Go back" onPress={() => void closeAppModal(Route.AppModal_FeeRefunds)} />
    </Box>
  );
