/*
 * Maps names of time icons to drawings for the web: `calendarToday` and `eventRepeat` are imported
 * statically and ready at once, while the others arrive through a dynamic `import()`.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { CalendarToday } from '../drawings/CalendarToday';
import { EventRepeat } from '../drawings/EventRepeat';

export const timeIcons = {
  calendarToday: CalendarToday,
  event: drawOnDemand(async () => (await import('../drawings/Event')).Event),
  eventRepeat: EventRepeat,
  history: drawOnDemand(async () => (await import('../drawings/History')).History),
  schedule: drawOnDemand(async () => (await import('../drawings/Schedule')).Schedule),
  timer: drawOnDemand(async () => (await import('../drawings/Timer')).Timer),
};
