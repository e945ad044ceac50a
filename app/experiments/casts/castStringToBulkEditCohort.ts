import { createCohortCast } from './createCohortCast';

export const castStringToBulkEditCohort = createCohortCast('bulk-edit', ['date']);

export type BulkEditCohort = ReturnType<typeof castStringToBulkEditCohort>;
