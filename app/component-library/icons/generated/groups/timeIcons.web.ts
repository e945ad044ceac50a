import { onDemand } from '~/component-library/icons/onDemand';
import { CalendarToday } from '../drawings/CalendarToday';
import { EventRepeat } from '../drawings/EventRepeat';

export const timeIcons = {
  calendarToday: CalendarToday,
  event: onDemand(async () => (await import('../drawings/Event')).Event),
  eventRepeat: EventRepeat,
  history: onDemand(async () => (await import('../drawings/History')).History),
  schedule: onDemand(async () => (await import('../drawings/Schedule')).Schedule),
  timer: onDemand(async () => (await import('../drawings/Timer')).Timer),
};
