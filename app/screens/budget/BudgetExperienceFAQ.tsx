/*
 * Lists help questions about the budget screen, leaving out the one on projected savings when no
 * savings target is shown.
 */
import { FAQ } from '~/components/help/FAQ';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { Route } from '~/navigation/helpers/Route';

/**
 * A question without showOnlyWithSavingsTarget is shown in both cases, because the missing flag
 * counts as false in the filter.
 */
const QUESTIONS = [
  {
    text: 'How is my budget plan calculated?',
    helpArticleId: HELP_ARTICLES.FAQ_HowIsMyBudgetPlanCalculated,
  },
  {
    text: 'What is included in my Spending budget?',
    helpArticleId: HELP_ARTICLES.FAQ_WhatIsIncludedInMySpendingBudget,
  },
  {
    text: 'How do Category Budgets work?',
    helpArticleId: HELP_ARTICLES.FAQ_HowDoCategoryBudgetsWork,
  },
  {
    text: 'How is projected savings calculated?',
    helpArticleId: HELP_ARTICLES.FAQ_HowIsProjectedSavingsCalculated,
    showOnlyWithSavingsTarget: true,
  },
];

/**
 * With showSavingsTarget true all four questions pass the filter, and with false the first three
 * remain.
 */
export const BudgetExperienceFAQ = ({ showSavingsTarget }: { showSavingsTarget: boolean }) => (
  <FAQ
    questions={QUESTIONS.filter(
      (question) => showSavingsTarget || !question.showOnlyWithSavingsTarget,
    )}
    route={Route.HomeStack_HelpArticle}
    iconEmoji="book"
    analyticsEventNameOnToggle="Budget FAQs"
  />
);
