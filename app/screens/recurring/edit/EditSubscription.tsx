/*
 * Loads the subscription to edit and hands it to the form, with a loader on the same screen until
 * the data is current. The header's cancel button is set up here rather than in the form, so the
 * user can leave while loading.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Box, ScreenLoader } from '~/component-library';
import { useFormQuery } from '~/graphql/useFormQuery';
import { useCancelHeaderButton } from '../page/useCancelHeaderButton';
import { EditSubscriptionDocument } from './EditSubscription.generated';
import { EditSubscriptionForm } from './EditSubscriptionForm';

interface Props {
  /** The subscription's numeric `_id`, not its `id`. */
  subscriptionId: number;
  onClose: () => void;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
}

export function EditSubscription({ subscriptionId, onClose, setNavigationOptions }: Props) {
  const [{ data, stale }] = useFormQuery({
    query: EditSubscriptionDocument,
    variables: { subscriptionId },
  });
  const subscription = data?.viewer?.subscription;

  useCancelHeaderButton(setNavigationOptions, onClose);

  // Stale data counts as loading, because newer values are still on their way.
  const isLoading = !data || stale;
  // Throws only once the answer is current, so a subscription that is missing from stale data does
  // not break the screen.
  if (!isLoading && !subscription) throw new Error('Missing subscription');
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {subscription && (
        <EditSubscriptionForm
          subscription={subscription}
          onClose={onClose}
          setNavigationOptions={setNavigationOptions}
        />
      )}
      <ScreenLoader loading={isLoading} />
    </Box>
  );
}
