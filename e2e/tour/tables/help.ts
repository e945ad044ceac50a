import { type Tour } from '../steps.ts';

const article = (helpArticleId: string) => ({ params: { helpArticleId } });

export const tour: Tour = {
  HelpArticleWebView: article('1029'),
  HomeStack_HelpArticle: article('faqs-budgets-in-velmor-money#budget-plan'),
  HomeStack_CreditScoreHelpArticle: article('1007'),
  HomeStack_GrowHelpArticle: article('1013'),
  HomeStack_TaxDeductibleHelpArticle: article('1012'),
  AppModal_Webview: { params: { source: { uri: '/www/terms' }, showLoadingScreen: true } },
};
