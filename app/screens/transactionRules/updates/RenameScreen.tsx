/*
 * Edits the name that a rule gives to its transactions. The text stays local until the user saves
 * it with the button or the keyboard, and both ways store it and then close the screen.
 */
import { useState } from 'react';
import { Box, Button, Input } from '~/component-library';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from '../filters/FilterEditor';

export function RenameScreen({ onDone }: EditorProps) {
  const { updates, setRenameUpdate } = useTransactionRulesState();
  // The input needs a string, so a missing name is shown as empty text. `save` turns empty text
  // back into null.
  const [name, setName] = useState(updates.name ?? '');
  const save = (): void => {
    // Ignores a name of only spaces, because the transactions would seem to have no name.
    setRenameUpdate(name.trim() ? name : null);
    onDone();
  };
  return (
    <Box p={3} gap={3}>
      <Input.Text
        formProps={{ value: name, onChange: setName, onSubmitEditing: save }}
        required
        label="Transaction Name"
        maxLength={TRANSACTION_CUSTOM_NAME_MAX_LENGTH}
        autoFocus
        returnKeyType="done"
      />
      <Button label="Save" onPress={save} />
    </Box>
  );
}
