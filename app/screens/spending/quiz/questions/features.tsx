/*
 * Defines the options of the question about app features and words the explanation of a wrong
 * answer. The set of real features is derived from the options, so adding an option also makes it
 * part of the right answer.
 */
import type { ReactNode } from 'react';
import type { QuizOption } from '../questionData';
import { Demibold } from './AnswerFooter';

export const DECOY = 'lottery_tickets';

export const velmorMoneyFeatureOptions: QuizOption[] = [
  { id: 'automatic_savings', label: 'Automatic Savings', icon: { name: 'savings' } },
  { id: 'bill_negotiation', label: 'Bill Negotiation', icon: { name: 'receipt' } },
  { id: DECOY, label: 'Lottery Tickets', icon: { name: 'coin' } },
  { id: 'account_sharing', label: 'Account Sharing', icon: { name: 'personAdd' } },
  {
    id: 'customizable_dashboard',
    label: 'Customizable Dashboard',
    icon: { name: 'customizeDashboard' },
  },
  {
    id: 'subscription_cancellation',
    label: 'Subscription Cancellation',
    icon: { name: 'moneyCut' },
  },
];

export const REAL_FEATURES: ReadonlySet<string> = new Set(
  velmorMoneyFeatureOptions.map(({ id }) => id).filter((id) => id !== DECOY),
);

/**
 * Joins one or two labels with "and". From three on, it uses commas and adds an exclamation mark,
 * as in "A, B, and C!".
 */
const list = (labels: string[]): string =>
  labels.length < 3
    ? labels.join(' and ')
    : `${labels.slice(0, -1).join(', ')}, and ${labels.at(-1)}!`;

/** Explains what was wrong with the user's answer. */
export function buildSentence(
  selected: ReadonlySet<string>,
  correct: ReadonlySet<string>,
): ReactNode {
  const forgotten = velmorMoneyFeatureOptions
    .filter(({ id }) => correct.has(id) && !selected.has(id))
    .map(({ label }) => label);
  // Nothing forgotten means that `DECOY` was chosen, provided that the caller shows this only for
  // a wrong answer. Forgotten features take precedence, so a chosen Lottery Tickets is then not
  // mentioned.
  if (forgotten.length === 0) {
    return 'You found the Velmor Money features, but Lottery Tickets is not one of them.';
  }
  return (
    <>
      You forgot <Demibold>{list(forgotten)}</Demibold>
    </>
  );
}
