import { DateTime } from 'luxon';
import { useRedux } from '../../store/useRedux';

/**
 * Returns today's date. The date is updated when the user returns to the app, because that changes
 * the store.
 */
export const useToday = (): string => useRedux(() => DateTime.now().toISODate());
