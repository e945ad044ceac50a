/*
 * Lets the user write, change or remove the note of a transaction. The note is loaded first and
 * becomes the starting text of the form. Saving and removing share one function, which passes
 * `onRequestClose` on to `onChange`, so the caller decides whether the sheet closes.
 */
import { useState } from 'react';
import { Box, Button, Input, Link, Text } from '~/component-library';
import { EditedTransaction } from './EditedTransaction';

interface NoteChange {
  initialNote: string | null;
  newNote: string | null;
  onRequestClose: () => void;
}

interface Props {
  transactionNodeId: string;
  /** Saves the note, and closes the sheet if that succeeds. */
  onChange: (change: NoteChange) => Promise<unknown>;
  onRequestClose: () => void;
}

const MIN_HEIGHT = 100;

function NoteForm({
  initialNote,
  onChange,
  onRequestClose,
}: Omit<Props, 'transactionNodeId'> & { initialNote: string | null }) {
  // Stays null until the user types, so saving an untouched form without a note sends null.
  const [text, setText] = useState(initialNote);
  const [isSaving, setIsSaving] = useState(false);

  const save = async (newNote: string | null): Promise<void> => {
    // The "Done" key also ends up here, and the loading state of the button does not cover it.
    // Without this check it could start a second save.
    if (isSaving) return;
    setIsSaving(true);
    try {
      await onChange({ initialNote, newNote, onRequestClose });
    } finally {
      // Also runs if `onChange` rejects, so that the button and the link work again for another
      // try.
      setIsSaving(false);
    }
  };
  const submit = () => void save(text);

  return (
    <Box p={3} gap={2}>
      <Box gap={0.5}>
        <Text.HeadingXXSmall titlecase accessibilityRole="header">
          Add Note
        </Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          You&apos;ll see a note icon next to the transaction row.
        </Text.ParagraphRegular>
      </Box>
      <Input.Text
        formProps={{ value: text ?? '', onChange: setText, onSubmitEditing: submit }}
        required
        multiline
        minHeight={MIN_HEIGHT}
        placeholder="Enter here..."
        accessibilityLabel="Note"
        returnKeyType="done"
        // Shows a "Done" key on the Android keyboard instead of a key for a new line.
        submitBehavior="blurAndSubmit"
        autoFocus={!initialNote}
      />
      <Box gap={2} alignItems="center">
        <Button label="Save" isLoading={isSaving} onPress={submit} />
        {initialNote ? (
          <Link
            label="Remove"
            variant="primary"
            isDisabled={isSaving}
            onPress={() => void save(null)}
          />
        ) : null}
      </Box>
    </Box>
  );
}

export const TransactionNoteSheet = ({ transactionNodeId, ...form }: Props) => (
  <EditedTransaction id={transactionNodeId}>
    {({ note }) => <NoteForm {...form} initialNote={note} />}
  </EditedTransaction>
);
