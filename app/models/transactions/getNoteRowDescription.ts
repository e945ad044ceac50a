const MAX_LENGTH = 40;
const ELLIPSIS = '...';

// Matches one visible character, such as an accented letter or an emoji made of several parts.
// Otherwise, a shortened note could end in half an emoji.
const CHARACTERS = /\P{M}[\p{M}\u{1F3FB}-\u{1F3FF}]*(?:\u200D\P{M}[\p{M}\u{1F3FB}-\u{1F3FF}]*)*/gu;

/** Shortens a note so that it fits on one line. */
export function getNoteRowDescription(note: string | null | undefined): string | null {
  if (!note) return null;
  const characters = note.match(CHARACTERS) ?? [];
  if (characters.length <= MAX_LENGTH) return note;
  return characters.slice(0, MAX_LENGTH - ELLIPSIS.length).join('') + ELLIPSIS;
}
