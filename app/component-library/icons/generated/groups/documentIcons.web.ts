import { onDemand } from '~/component-library/icons/onDemand';
import { Note } from '../drawings/Note';

export const documentIcons = {
  book: onDemand(async () => (await import('../drawings/Book')).Book),
  bookcase: onDemand(async () => (await import('../drawings/Bookcase')).Bookcase),
  books: onDemand(async () => (await import('../drawings/Books')).Books),
  description: onDemand(async () => (await import('../drawings/Description')).Description),
  folder: onDemand(async () => (await import('../drawings/Folder')).Folder),
  inbox: onDemand(async () => (await import('../drawings/Inbox')).Inbox),
  mail: onDemand(async () => (await import('../drawings/Mail')).Mail),
  markUnreadMailbox: onDemand(
    async () => (await import('../drawings/MarkUnreadMailbox')).MarkUnreadMailbox,
  ),
  note: Note,
  numbers: onDemand(async () => (await import('../drawings/Numbers')).Numbers),
  receipt: onDemand(async () => (await import('../drawings/Receipt')).Receipt),
  stapler: onDemand(async () => (await import('../drawings/Stapler')).Stapler),
};
