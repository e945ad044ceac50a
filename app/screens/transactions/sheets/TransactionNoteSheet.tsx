import { useState } from 'react';
import { Box, Button, Input, Link, Text } from '~/component-library';

interface NoteChange {
  initialNote: string | null;
  newNote: string | null;
  onRequestClose: () => void;
}

interface Props {
  initialNote: string | null;
  /** Closes the sheet when the note is saved. */
  onChange: (change: NoteChange) => Promise<unknown>;
  onRequestClose: () => void;
}

const MIN_HEIGHT = 100;

export function TransactionNoteSheet({ initialNote, onChange, onRequestClose }: Props) {
  const [text, setText] = useState(initialNote);
  const [isSaving, setIsSaving] = useState(false);

  const save = async (newNote: string | null): Promise<void> => {
    if (isSaving) return;
    setIsSaving(true);
    try {
      await onChange({ initialNote, newNote, onRequestClose });
    } finally {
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
