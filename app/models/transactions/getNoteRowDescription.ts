const MAX_LENGTH = 40;
const ELLIPSIS = '...';

// A letter with its marks, or a picture joined from several, must not be cut in two.
const CHARACTERS = /\P{M}[\p{M}\u{1F3FB}-\u{1F3FF}]*(?:\u200D\P{M}[\p{M}\u{1F3FB}-\u{1F3FF}]*)*/gu;

/** The beginning of a note, for a row of one line. */
export function getNoteRowDescription(note: string | null | undefined): string | null {
  if (!note) return null;
  const characters = note.match(CHARACTERS) ?? [];
  if (characters.length <= MAX_LENGTH) return note;
  return characters.slice(0, MAX_LENGTH - ELLIPSIS.length).join('') + ELLIPSIS;
}
