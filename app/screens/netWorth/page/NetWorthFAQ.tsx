/*
 * Shows a fixed set of questions about net worth and pairs each with the id of a help article; the
 * shared `FAQ` component receives the whole list and one route for it.
 */
import { Box } from '~/component-library';
import { FAQ } from '~/components/help/FAQ';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { Route } from '~/navigation/helpers/Route';

/**
 * Stays outside the component, so that each render passes the same array. The text and the article
 * id are independent, so rewording a question leaves its article unchanged.
 */
const QUESTIONS = [
  {
    text: 'How is my net worth calculated?',
    helpArticleId: HELP_ARTICLES.FAQ_HowIsMyNetWorthCalculated,
  },
  {
    text: 'What is included in my assets?',
    helpArticleId: HELP_ARTICLES.FAQ_WhatIsIncludedInMyAssets,
  },
  { text: 'What is included in my debt?', helpArticleId: HELP_ARTICLES.FAQ_WhatIsIncludedInMyDebt },
  {
    text: 'Why does my graph have a gray line on it?',
    helpArticleId: HELP_ARTICLES.FAQ_WhyDoesMyGraphHaveAGrayLineOnIt,
  },
  {
    text: "What if I'm missing an account in the Net Worth Tab?",
    helpArticleId: HELP_ARTICLES.FAQ_WhatIfImMissingAnAccountInTheGrowTab,
  },
  {
    text: 'How do I update the balance of an asset or loan?',
    helpArticleId: HELP_ARTICLES.FAQ_HowDoIUpdateTheBalanceOfAnAssetOrLoan,
  },
];

export const NetWorthFAQ = () => (
  <Box mb={3}>
    <FAQ
      questions={QUESTIONS}
      route={Route.HomeStack_GrowHelpArticle}
      iconEmoji="book"
      analyticsEventNameOnToggle="Dizo FAQs"
    />
  </Box>
);
