import { requirePerson, type ServiceContext } from '../../context.ts';

interface Mark {
  id: string;
  stepName: string;
  outcome: string;
  platformCompletedOn: string;
  timestamp: string;
}

/**
 * Returns which hints, surveys and setup steps the person has completed, skipped or dismissed,
 * oldest first.
 */
export const marksOf = (context: ServiceContext) =>
  context.db
    .prepare(
      `SELECT id, step_name AS stepName, outcome, platform AS platformCompletedOn,
         marked_at AS timestamp
       FROM dismissibles WHERE user_id = ? ORDER BY rowid`,
    )
    .all(requirePerson(context)) as unknown as Mark[];
