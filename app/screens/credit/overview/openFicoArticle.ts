/*
 * Opens the help article about the score; without parameters, it can serve directly as a press
 * handler.
 */
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

export const openFicoArticle = (): void =>
  void navigateHomeStack(Route.HomeStack_CreditScoreHelpArticle, {
    helpArticleId: HELP_ARTICLES.FICO,
  });
