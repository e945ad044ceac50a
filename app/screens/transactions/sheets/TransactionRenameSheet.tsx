import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { Box, Button, Input, useForm } from '~/component-library';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';

interface Props {
  transactionShortName: string;
  /** May answer false when the name was not saved: the sheet then keeps it. */
  onRename: (change: { name: string }) => Promise<unknown>;
  onRequestClose: () => void;
}

export function TransactionRenameSheet({ transactionShortName, onRename, onRequestClose }: Props) {
  // A name whose answer was lost may be the current one by now.
  const wasSent = useRef(false);
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({
        initialValue: transactionShortName,
        required: 'Transaction name is required',
        maxLength: TRANSACTION_CUSTOM_NAME_MAX_LENGTH,
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    onSubmit: async ({ name }) => {
      if (name === transactionShortName && !wasSent.current) return;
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
