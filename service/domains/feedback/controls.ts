/*
 * Reads back the texts that a user has submitted, with one query helper for three tables.
 */
import { requirePerson } from '../../context.ts';
import type { Controls } from '../../domain.ts';

export default {
  /** Returns the texts that the user has submitted, by channel. */
  kept(context) {
    // Each query must name its column `text`. Submissions without a text appear as null.
    const texts = (sql: string) =>
      context.db
        .prepare(`${sql} WHERE user_id = ? ORDER BY rowid`)
        .all(requirePerson(context))
        .map((row) => row['text']);
    return {
      feedback: texts('SELECT message AS text FROM feedback'),
      survey: texts('SELECT feedback AS text FROM survey_submissions'),
      nps: texts('SELECT comment AS text FROM nps_responses'),
    };
  },
} satisfies Controls;
