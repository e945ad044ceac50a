/*
 * Renames all transactions of a bulk edit through a form with a single field. The field starts
 * with the name that the transactions share, or empty if they differ. The button and the
 * keyboard's done key both go through `handleSubmit`.
 */
import { Keyboard } from 'react-native';
import { Box, Button, Input, useForm, useMediaQueries } from '~/component-library';
import type { BulkEditHandler } from '~/components/transactions/bulkEdit/BulkEditRequest';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { getCommonValue } from './getCommonValue';
import { useBulkEditSheet } from './useBulkEditSheet';

interface Props {
  onRename: BulkEditHandler<'rename'>;
  onRequestClose: () => void;
}

export function BulkEditRenameSheet({ onRename, onRequestClose }: Props) {
  const { screenHeight } = useMediaQueries();
  const { transactions, isApplying, apply, applyLabel } = useBulkEditSheet({
    type: 'rename',
    onApply: onRename,
    // The input takes focus when the sheet opens, so the keyboard may still be up and is dismissed
    // before closing.
    onRequestClose: () => {
      Keyboard.dismiss();
      onRequestClose();
    },
  });
  const commonName = getCommonValue(transactions, ({ shortName }) => shortName) ?? '';
  const { formProps, values, handleSubmit } = useForm({
    inputs: {
      name: Input.Text.config({
        initialValue: commonName,
        required: 'Transaction name is required',
        maxLength: TRANSACTION_CUSTOM_NAME_MAX_LENGTH,
        // The arrow function delays the lookup, because `handleSubmit` is assigned only when this
        // `useForm` call returns.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    // The done key works even while the button is disabled, so the button's check is repeated
    // here. An empty or unchanged name sends nothing.
    onSubmit: ({ name }) => (name && name !== commonName ? apply({ name }) : undefined),
  });
  return (
    // Fills the screen, so that the input at the top does not move when the keyboard opens.
    <Box p={3} gap={3} minHeight={screenHeight}>
      <Input.Text
        formProps={formProps.name}
        label="Name"
        autoFocus
        showClearButton
        returnKeyType="done"
      />
      <Button
        label={applyLabel}
        isLoading={isApplying}
        isDisabled={!values.name || values.name === commonName}
        onPress={() => void handleSubmit()}
      />
    </Box>
  );
}
