/*
 * Groups public records by the year of `filed_date` and caches the result for each list object.
 */
import type { PublicRecord } from '~/models/credit/CreditReport';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { groupByPeriod } from '../../kit/timelinePeriods';

export const groupRecordsByYear = rememberByIdentity((records: readonly PublicRecord[]) =>
  groupByPeriod(records, (record) => record.filed_date, 'year'),
);
