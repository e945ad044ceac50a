/*
 * Holds the surveys that can follow a goal event, with the answers on offer, and finds one by its
 * slug. At present the list has one survey, about withdrawals.
 */
import type { FinancialGoalSurvey } from '../../schema.generated.ts';

/**
 * The value `other` alone asks for a comment when selected, so `reached_goal` gets false.
 */
const option = (label: string, value: string) => ({
  label,
  value,
  requestCommentOnSelect: value === 'other',
});

const SURVEYS: FinancialGoalSurvey[] = [
  {
    surveySlug: 'financial-goals-withdrawal-survey',
    title: 'Feedback',
    surveyPrompt: 'Why did you make this withdrawal?',
    supportingText: 'Your money is on its way, whatever you answer.',
    confirmationSection: {
      title: 'Thanks for your feedback',
      subtitle: 'It helps us make saving work better for you.',
    },
    commentSection: { title: 'Tell us more', subtitle: 'What did you need the money for?' },
    options: [
      option('I reached my goal', 'reached_goal'),
      option('I had an unexpected expense', 'unexpected_expense'),
      option('I need it for everyday bills', 'everyday_bills'),
      option('I was saving too much', 'saved_too_much'),
      option('I’m moving it to another account', 'other_account'),
      option('Other', 'other'),
    ],
  },
];

/**
 * Gives undefined for an unknown slug, which the caller has to handle.
 */
export const findSurvey = (slug: string) => SURVEYS.find(({ surveySlug }) => surveySlug === slug);
