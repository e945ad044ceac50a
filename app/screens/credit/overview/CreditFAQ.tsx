/*
 * Offers a fixed list of common credit questions. Each entry pairs a question with the id of a
 * help article, and the shared `FAQ` component gets the whole list together with a single route,
 * so an answer is a help article and not text kept here.
 */
import { Box } from '~/component-library';
import { FAQ } from '~/components/help/FAQ';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { Route } from '~/navigation/helpers/Route';

const QUESTIONS = [
  {
    text: 'What is a FICO credit score and why is it important?',
    helpArticleId: HELP_ARTICLES.FAQ_FICO_WhatIsACreditScore,
  },
  {
    text: 'Why is my FICO credit score different than another app?',
    helpArticleId: HELP_ARTICLES.FAQ_FICO_WhyIsMyScoreDifferent,
  },
  {
    text: 'What are the factors that go into my FICO credit score?',
    helpArticleId: HELP_ARTICLES.FAQ_FICO_ScoreFactors,
  },
  { text: 'How can I fix an error on my report?', helpArticleId: HELP_ARTICLES.Dispute },
  {
    text: 'How often is my score & report refreshed?',
    helpArticleId: HELP_ARTICLES.FAQ_ScoreRefresh,
  },
];

export const CreditFAQ = () => (
  <Box mt={2}>
    <FAQ
      questions={QUESTIONS}
      route={Route.HomeStack_CreditScoreHelpArticle}
      iconEmoji="speech_balloon"
    />
  </Box>
);
