import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const timeIcons = {
  calendarToday: onDemand<DrawingProps>(() => require('../drawings/CalendarToday').CalendarToday),
  event: onDemand<DrawingProps>(() => require('../drawings/Event').Event),
  eventRepeat: onDemand<DrawingProps>(() => require('../drawings/EventRepeat').EventRepeat),
  history: onDemand<DrawingProps>(() => require('../drawings/History').History),
  schedule: onDemand<DrawingProps>(() => require('../drawings/Schedule').Schedule),
  timer: onDemand<DrawingProps>(() => require('../drawings/Timer').Timer),
};
