/*
 * Accepts `bulk-edit_on` and `bulk-edit_date`; other slugs become `bulk-edit_off`.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToBulkEditCohort = createCohortCast('bulk-edit', ['on', 'date']);

export type BulkEditCohort = ReturnType<typeof castStringToBulkEditCohort>;
