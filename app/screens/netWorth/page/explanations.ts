/*
 * Holds the texts that explain the net worth switches and shows them in an alert. A caller passes
 * the key of a text; the alert's button then leads to a help article, which other code can also
 * open directly.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * Opens the same article whichever explanation the user came from.
 */
export const openToggleHelpArticle = (): Promise<void> =>
  navigateHomeStack(Route.HomeStack_GrowHelpArticle, {
    helpArticleId: HELP_ARTICLES.FAQ_NetValueEquity,
  });

/**
 * The keys double as the `type` sent to analytics, so renaming one also changes the reported
 * value.
 */
const EXPLANATIONS = {
  include_home: {
    title: 'Including your home',
    message:
      'Sometimes large assets like a home can make it difficult to see progress on your other assets and liabilities. Simply toggle off this feature to get a view of your net worth outside of your home.',
  },
  checking: {
    title: 'Checking accounts',
    message:
      'Your checking account often fluctuates a lot. Toggle this off to get a cleaner view of your savings.',
  },
  equity: {
    title: 'Using equity values in charts',
    message:
      'Toggling this ON will use the “net value” of your assets. This is the total value of your assets minus your corresponding loans.',
  },
  asset_backed_loans: {
    title: 'Asset-backed loans',
    message:
      'You are using the “net value” (equity) of your assets, so your corresponding loans are currently not included in your charts.\n\nTo show your loans again, simply toggle OFF the “Use equity in assets” toggle on the Assets tab.',
  },
};

/**
 * `keyof typeof` limits callers to existing keys, so a new text only needs a new entry above. The
 * function returns without waiting for the alert.
 */
export function showExplanation(type: keyof typeof EXPLANATIONS): void {
  trackEvent('Dizo Tooltip Tapped', { type });
  void showAlert({
    ...EXPLANATIONS[type],
    buttons: [{ text: 'Learn More', variant: 'primary', onPress: openToggleHelpArticle }],
  });
}
