import { open, type Tour } from '../steps.ts';

const article = (helpArticleId: string) => ({ params: { helpArticleId } });

export const tour: Tour = {
  HelpArticleWebView: article('1029'),
  HomeStack_HelpArticle: article('faqs-budgets-in-velmor-money#budget-plan'),
  HomeStack_CreditScoreHelpArticle: article('1007'),
  HomeStack_GrowHelpArticle: article('1013'),
  HomeStack_TaxDeductibleHelpArticle: article('1012'),
  AccountScreen_HelpArticle: {
    async steps({ ask }) {
      const { viewer } = await ask(
        '{ viewer { masterAccounts { edges { node { accounts { edges { node { id } } } } } } } }',
      );
      const accountNodeId = viewer.masterAccounts.edges[0].node.accounts.edges[0].node.id;
      return [
        open('HomeStack_AccountScreen', { accountNodeId }),
        open('AccountScreen_HelpArticle', { helpArticleId: '1030' }),
      ];
    },
  },
  AppModal_Webview: { params: { source: { uri: '/www/terms' }, showLoadingScreen: true } },
};
