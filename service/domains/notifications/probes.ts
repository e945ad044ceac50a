/*
 * Supplies a query for to-do card ids and a sample deep link, and prepares one dismissed card and
 * one snoozed far ahead.
 */
import type { Probes } from '../../domain.ts';
import { LAST_MONTH_LINK } from './cardKinds.ts';

export default {
  ids: { todoCard: { sql: 'SELECT id FROM todo_cards WHERE user_id = ?' } },
  prepare({ db }) {
    db.exec(`
      UPDATE todo_cards SET is_dismissed = 1 WHERE rowid = 1;
      UPDATE todo_cards SET snoozed_until = '2999-01-01' WHERE rowid = 2`);
  },
  words: { 'FollowDeepLinkInput.url': [`velmormoney:/${LAST_MONTH_LINK}`] },
} satisfies Probes;
