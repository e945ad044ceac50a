import { createBoundAction } from '~/api/createBoundAction';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export const setTimePeriod = createBoundAction<TimePeriod>('reports/SET_TIME_PERIOD');
