import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { Box, Button, Input, useForm } from '~/component-library';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { EditedTransaction } from './EditedTransaction';

interface Props {
  transactionNodeId: string;
  /** Saves the name. If it returns false, the name was not saved, and the sheet stays open. */
  onRename: (change: { name: string }) => Promise<unknown>;
  onRequestClose: () => void;
}

function RenameForm({
  shortName,
  onRename,
  onRequestClose,
}: Omit<Props, 'transactionNodeId'> & { shortName: string }) {
  // Whether the user has tried to save a new name. Even a failed attempt may have changed the
  // stored name, so going back to the old one needs a request.
  const wasSent = useRef(false);
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({
        initialValue: shortName,
        required: 'Transaction name is required',
        maxLength: TRANSACTION_CUSTOM_NAME_MAX_LENGTH,
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    onSubmit: async ({ name }) => {
      if (name === shortName && !wasSent.current) return;
      wasSent.current = true;
      const isSaved = await onRename({ name });
      if (isSaved === false) return;
      Keyboard.dismiss();
      onRequestClose();
    },
  });

  return (
    <Box p={3} gap={3}>
      <Input.Text
        formProps={formProps.name}
        label="Name"
        autoFocus
        showClearButton
        returnKeyType="done"
      />
      <Button
        label="Save"
        alignSelf="center"
        isLoading={isSubmitting}
        onPress={() => void handleSubmit()}
      />
    </Box>
  );
}

export const TransactionRenameSheet = ({ transactionNodeId, ...form }: Props) => (
  <EditedTransaction id={transactionNodeId}>
    {({ shortName }) => <RenameForm {...form} shortName={shortName} />}
  </EditedTransaction>
);
