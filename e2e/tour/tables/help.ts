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
      // The page needs a full address, but the tour tables do not know the address of the service.
      // So it is taken from a bank's logo, which comes from the same service.
      const { viewer } = await ask(
        '{ viewer { badgeItems { accounts { institution { icon_url } } } } }',
      );
      const uri = new URL('/www/terms', viewer.badgeItems.accounts[0].institution.icon_url).href;
      return { source: { uri }, showLoadingScreen: true };
    },
  },
};
