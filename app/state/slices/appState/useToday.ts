import { DateTime } from 'luxon';
import { useRedux } from '../../store/useRedux';

/**
 * The date by which things are so many days away. The store changes whenever the app comes back to
 * the foreground, so whoever uses this is drawn again on a new day, even if no data has changed.
 */
export const useToday = (): string => useRedux(() => DateTime.now().toISODate());
