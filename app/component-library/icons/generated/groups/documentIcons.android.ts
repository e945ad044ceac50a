/*
 * Maps document and mail icon keys to drawings for Android, with each drawing module required by
 * its own loader.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Book, bookcase and books are separate drawings with similar names, so check the path as well as
 * the key when editing. A new entry needs a drawing module here and a matching key in the web
 * variant.
 */
export const documentIcons = {
  book: drawOnDemand<DrawingProps>(() => require('../drawings/Book').Book),
  bookcase: drawOnDemand<DrawingProps>(() => require('../drawings/Bookcase').Bookcase),
  books: drawOnDemand<DrawingProps>(() => require('../drawings/Books').Books),
  description: drawOnDemand<DrawingProps>(() => require('../drawings/Description').Description),
  folder: drawOnDemand<DrawingProps>(() => require('../drawings/Folder').Folder),
  inbox: drawOnDemand<DrawingProps>(() => require('../drawings/Inbox').Inbox),
  mail: drawOnDemand<DrawingProps>(() => require('../drawings/Mail').Mail),
  markUnreadMailbox: drawOnDemand<DrawingProps>(
    () => require('../drawings/MarkUnreadMailbox').MarkUnreadMailbox,
  ),
  note: drawOnDemand<DrawingProps>(() => require('../drawings/Note').Note),
  numbers: drawOnDemand<DrawingProps>(() => require('../drawings/Numbers').Numbers),
  receipt: drawOnDemand<DrawingProps>(() => require('../drawings/Receipt').Receipt),
  stapler: drawOnDemand<DrawingProps>(() => require('../drawings/Stapler').Stapler),
};
