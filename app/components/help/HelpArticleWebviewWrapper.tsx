/*
 * Sends the tracking event that belongs to the article and renders the article's web view. The
 * effect depends on the ID alone, so rendering again with the same ID tracks nothing more.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { getHelpArticleIdTypeOrThrow } from '~/models/help/getHelpArticleIdTypeOrThrow';
import { HELP_ARTICLES, HELP_ARTICLES_EVENTING } from '~/models/help/HELP_ARTICLES';
import { HelpArticleWebview } from './HelpArticleWebview';

/** Shows one of the app's known help articles, and tracks that it was opened. */
export function HelpArticleWebviewWrapper({ helpArticleId }: { helpArticleId: string }) {
  useEffect(() => {
    const id = getHelpArticleIdTypeOrThrow(helpArticleId);
    // Looks up the names of an ID. Several names can share one ID, and the last one is tracked.
    const keys = Object.entries(HELP_ARTICLES).filter(([, articleId]) => articleId === id);
    trackEvent(HELP_ARTICLES_EVENTING[id].eventName, {
      helpArticleId: id,
      descriptiveKey: keys.at(-1)?.[0] ?? '',
    });
  }, [helpArticleId]);
  return <HelpArticleWebview helpArticleId={helpArticleId} />;
}
