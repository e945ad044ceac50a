/*
 * Maps the same document keys for web, with the note drawing bundled statically and the others
 * loaded by dynamic import.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { Note } from '../drawings/Note';

/**
 * Because note is a plain reference, its module is evaluated before this map is built. The
 * remaining entries hold only loaders at that point, and their modules are evaluated after
 * import() is called.
 */
export const documentIcons = {
  book: drawOnDemand(async () => (await import('../drawings/Book')).Book),
  bookcase: drawOnDemand(async () => (await import('../drawings/Bookcase')).Bookcase),
  books: drawOnDemand(async () => (await import('../drawings/Books')).Books),
  description: drawOnDemand(async () => (await import('../drawings/Description')).Description),
  folder: drawOnDemand(async () => (await import('../drawings/Folder')).Folder),
  inbox: drawOnDemand(async () => (await import('../drawings/Inbox')).Inbox),
  mail: drawOnDemand(async () => (await import('../drawings/Mail')).Mail),
  markUnreadMailbox: drawOnDemand(
    async () => (await import('../drawings/MarkUnreadMailbox')).MarkUnreadMailbox,
  ),
  note: Note,
  numbers: drawOnDemand(async () => (await import('../drawings/Numbers')).Numbers),
  receipt: drawOnDemand(async () => (await import('../drawings/Receipt')).Receipt),
  stapler: drawOnDemand(async () => (await import('../drawings/Stapler')).Stapler),
};
