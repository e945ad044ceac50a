/*
 * Renders the help article screen and plays the part of the web page by calling the web view's
 * handlers directly. The first test covers tracking and the loader, the second which links may be
 * opened.
 */
import { act, screen } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { createArticleLink } from '~/models/help/createArticleLink';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { Route } from '~/navigation/helpers/Route';
import type { WebViewProps } from '~/platform/webView/types';
import { renderScreen } from '~/testing/renderScreen';
import { HelpArticleWebviewWrapper } from './HelpArticleWebviewWrapper';

jest.mock('~/analytics/trackEvent');

/**
 * Returns the props of the web view, so that a test can send messages and ask about links without
 * loading a page.
 */
async function open(helpArticleId: string) {
  await renderScreen(() => <HelpArticleWebviewWrapper helpArticleId={helpArticleId} />, {
    route: Route.HelpArticleWebView,
  });
  return screen.getByLabelText('Help article').props as Required<WebViewProps>;
}

test('a help article appears once the header of its web page is hidden', async () => {
  const page = await open('1023');
  expect(trackEvent).toHaveBeenCalledWith('Credit Scores User Viewed Credit Help Article', {
    helpArticleId: '1023',
    descriptiveKey: 'FICO',
  });
  // A page may post messages of its own, and these must leave the loader in place.
  await act(async () => page.onMessage('something else'));
  expect(screen.getByLabelText('Loading in progress')).toBeTruthy();
  await act(async () => page.onMessage('HIDE-HEADER-COMPLETE'));
  expect(screen.queryByLabelText('Loading in progress')).toBeNull();
});

test('from a help article, the user can open its other sections, but no other article', async () => {
  const page = await open(HELP_ARTICLES.FAQ_HowDoCategoryBudgetsWork);
  const mayOpen = (id: string) => page.onShouldStartLoadWithRequest({ url: createArticleLink(id) });
  expect(page.source).toEqual({
    uri: expect.stringMatching(/\/help\/en\/articles\/.*money#category-budgets$/),
  });
  // The only allowed URL is that of the open article, so a link to another section passes because
  // the section is not compared.
  expect(mayOpen(HELP_ARTICLES.FAQ_HowIsProjectedSavingsCalculated)).toBe(true);
  expect(mayOpen(HELP_ARTICLES.FICO)).toBe(false);
  // This ID leads to a separate help center with a different path.
  expect(createArticleLink('1018')).toMatch(/\/card-help\/en\/articles\/1018$/);
});
