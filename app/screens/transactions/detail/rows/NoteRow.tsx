/*
 * Adapts `AddRow` to a note, choosing the label and description by whether there is one.
 */
import { getNoteRowDescription } from '~/models/transactions/getNoteRowDescription';
import { AddRow } from './AddRow';
import type { AddRowProps } from './AddRowProps';

export function NoteRow({ note, ...row }: AddRowProps & { note: string | null }) {
  // An empty note counts as no note, so the long label is then "Add Note".
  const isRowActive = Boolean(note);
  const longLabel = isRowActive ? 'Edit Note' : 'Add Note';
  return (
    <AddRow
      {...row}
      icon="note"
      label={row.shortenedNames ? 'Note' : longLabel}
      description={getNoteRowDescription(note)}
      isRowActive={isRowActive}
      border
    />
  );
}
