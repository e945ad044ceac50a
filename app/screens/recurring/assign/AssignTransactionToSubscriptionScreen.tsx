/*
 * Lets the user attach a transaction to an existing subscription or bill, or go to the form for a
 * new bill. Both routes share the same two functions: assign sends the request, and finish tells
 * the caller and closes the screen.
 */
import { Box, Button, ScreenTitle } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { SubscriptionsList } from './SubscriptionsList';
import { useAssignTransaction } from './useAssignTransaction';

interface Props {
  transactionId: string;
  onAssigned?: (() => void) | undefined;
  onRequestClose: () => void;
}

export function AssignTransactionToSubscriptionScreen({
  transactionId,
  onAssigned,
  onRequestClose,
}: Props) {
  // Runs after a successful assignment or after the form has created a bill. The caller hears of
  // the assignment before the screen closes.
  const finish = (): void => {
    onAssigned?.();
    onRequestClose();
  };
  const { assigningId, assign } = useAssignTransaction({
    transactionId,
    errorEvent: 'Transaction Error Assigning to Subscription',
    onAssigned: finish,
  });
  // The form gets assign too, so a user who picks an existing charge there gets the same request,
  // toasts and closing as in the list.
  const addBill = (): void =>
    void openModal(Route.AppModal_ManualBillCreate, {
      showAttachTransactionsScreen: false,
      assignToTransaction: transactionId,
      onCreateManualBill: finish,
      onSelectExisting: assign,
    });

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <SubscriptionsList
        header={
          <Box p={3} gap={3}>
            <ScreenTitle
              title="Which one is it?"
              description="Choose the subscription or bill that this transaction belongs to."
            />
            <Button variant="secondary" size="medium" label="Add a new bill" onPress={addBill} />
          </Box>
        }
        footer={<Box pb={6} />}
        mutatingSubscriptionId={assigningId}
        onSelect={assign}
      />
    </Box>
  );
}
