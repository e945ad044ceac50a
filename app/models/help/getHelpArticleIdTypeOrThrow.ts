/*
 * Narrows a string to `HelpArticleId` by comparing it with the configured ids, not their names:
 * `1012` passes, `FAQ_TaxDeductible` throws.
 */
import { HELP_ARTICLES, type HelpArticleId } from './HELP_ARTICLES';

export function getHelpArticleIdTypeOrThrow(id: string): HelpArticleId {
  const known = Object.values(HELP_ARTICLES).find((articleId) => articleId === id);
  if (!known) throw new Error('Help Article ID not configured');
  return known;
}
