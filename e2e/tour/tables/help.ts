import { type Tour } from '../steps.ts';

const article = (helpArticleId: string) => ({ params: { helpArticleId } });

export const tour: Tour = {
  HelpArticleWebView: article('1029'),
  HomeStack_HelpArticle: article('faqs-budgets-in-velmor-money#budget-plan'),
  HomeStack_CreditScoreHelpArticle: article('1007'),
  HomeStack_GrowHelpArticle: article('1013'),
  HomeStack_TaxDeductibleHelpArticle: article('1012'),
  AppModal_Webview: {
    async params({ ask }) {
      // The web page needs a complete URL, but the tour tables do not know the service's address.
      // The URL of a bank's logo contains this address.
      const { viewer } = await ask(
        '{ viewer { badgeItems { accounts { institution { icon_url } } } } }',
      );
      const uri = new URL('/www/terms', viewer.badgeItems.accounts[0].institution.icon_url).href;
      return { source: { uri }, showLoadingScreen: true };
    },
  },
};
