/*
 * Types the parameters of the help article and webview routes, and maps those routes to functions
 * that import their components on demand. Importing the map does not evaluate a screen module;
 * calling one of its loaders does.
 */
import type { ColorName } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

interface Article {
  helpArticleId: string;
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HelpArticleWebView]: Article;
    [Route.HomeStack_HelpArticle]: Article;
    [Route.HomeStack_CreditScoreHelpArticle]: Article;
    [Route.HomeStack_GrowHelpArticle]: Article;
    [Route.HomeStack_TaxDeductibleHelpArticle]: Article;
    [Route.AppModal_Webview]: {
      source: { uri: string };
      showLoadingScreen?: boolean;
      injectedJavaScriptBeforeContentLoaded?: string;
      backgroundColor?: ColorName;
    };
  }
}

/**
 * Five routes share this function, so they show the same wrapper component and a change here
 * affects them all.
 */
const loadArticle = async () =>
  (await import('~/components/help/HelpArticleWebviewWrapper')).HelpArticleWebviewWrapper;

export const help = {
  [Route.HelpArticleWebView]: loadArticle,
  [Route.HomeStack_HelpArticle]: loadArticle,
  [Route.HomeStack_CreditScoreHelpArticle]: loadArticle,
  [Route.HomeStack_GrowHelpArticle]: loadArticle,
  [Route.HomeStack_TaxDeductibleHelpArticle]: loadArticle,
  // This route gets the article component directly, not the wrapper that `loadArticle` returns.
  [Route.AccountScreen_HelpArticle]: async () =>
    (await import('~/components/help/HelpArticleWebview')).HelpArticleWebview,
  [Route.AppModal_Webview]: async () =>
    (await import('~/screens/webview/WebviewScreen')).WebviewScreen,
} satisfies ScreenLoaders;
