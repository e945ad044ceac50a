import { DateTime } from 'luxon';
import { useRedux } from '../../store/useRedux';

/**
 * Returns today's date. The store changes when the user returns to the app, so `useRedux` then
 * determines the date again.
 */
export const useToday = (): string => useRedux(() => DateTime.now().toISODate());
