/*
 * Maps names of time icons to drawings for Android, wrapping a synchronous `require` per drawing
 * in a function, so that a drawing's module is evaluated only when `drawOnDemand` has that
 * function called.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const timeIcons = {
  calendarToday: drawOnDemand<DrawingProps>(() => require('../drawings/CalendarToday').CalendarToday),
  event: drawOnDemand<DrawingProps>(() => require('../drawings/Event').Event),
  eventRepeat: drawOnDemand<DrawingProps>(() => require('../drawings/EventRepeat').EventRepeat),
  history: drawOnDemand<DrawingProps>(() => require('../drawings/History').History),
  schedule: drawOnDemand<DrawingProps>(() => require('../drawings/Schedule').Schedule),
  timer: drawOnDemand<DrawingProps>(() => require('../drawings/Timer').Timer),
};
