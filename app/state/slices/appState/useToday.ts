import { DateTime } from 'luxon';
import { useRedux } from '../../store/useRedux';

/**
 * Returns today's date, and renders the screen again on a new day. This works because the store
 * changes whenever the app returns to the foreground.
 */
export const useToday = (): string => useRedux(() => DateTime.now().toISODate());
