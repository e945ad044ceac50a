import { DateTime } from 'luxon';
import { useRedux } from '../../store/useRedux';

/**
 * Returns today's date. `useRedux` computes it again after each change of the store, for example
 * when the user returns to the app.
 */
export const useToday = (): string => useRedux(() => DateTime.now().toISODate());
