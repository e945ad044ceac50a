import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const documentIcons = {
  book: onDemand<DrawingProps>(() => require('../drawings/Book').Book),
  bookcase: onDemand<DrawingProps>(() => require('../drawings/Bookcase').Bookcase),
  books: onDemand<DrawingProps>(() => require('../drawings/Books').Books),
  description: onDemand<DrawingProps>(() => require('../drawings/Description').Description),
  folder: onDemand<DrawingProps>(() => require('../drawings/Folder').Folder),
  inbox: onDemand<DrawingProps>(() => require('../drawings/Inbox').Inbox),
  mail: onDemand<DrawingProps>(() => require('../drawings/Mail').Mail),
  markUnreadMailbox: onDemand<DrawingProps>(
    () => require('../drawings/MarkUnreadMailbox').MarkUnreadMailbox,
  ),
  note: onDemand<DrawingProps>(() => require('../drawings/Note').Note),
  numbers: onDemand<DrawingProps>(() => require('../drawings/Numbers').Numbers),
  receipt: onDemand<DrawingProps>(() => require('../drawings/Receipt').Receipt),
  stapler: onDemand<DrawingProps>(() => require('../drawings/Stapler').Stapler),
};
