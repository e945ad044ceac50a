import type { DateTime } from 'luxon';

import { formatDate } from './formatDate';

export const formatTransactionDate = (date: string | DateTime): string =>
  formatDate(date, 'MMMM d', 'MMMM d, yyyy');
