/*
 * Supplies the fixed content of the four follow-up screens, each as a thin wrapper around
 * FollowUpBase. The caller passes only the continue handler and the data state, which are
 * forwarded untouched, while the layout, the checkbox and the reminder logic stay in the base.
 */
import {
  Question1,
  Question2,
  Question3,
  Question4,
} from '~/images/spending/spending-quiz/followUps';
import type { ContinueProps } from './ContinueButton';
import { FollowUpBase } from './FollowUpBase';

/**
 * The type must be one of the Interest values. It is what gets recorded if the box is ticked, so
 * it has to match the feature that the texts describe.
 */
export const SpendingQuizQuestion1FollowUp = (step: ContinueProps) => (
  <FollowUpBase
    {...step}
    type="subscriptions"
    image={<Question1 />}
    title="You could save up to $378 a year by canceling unwanted subscriptions"
    description="Take a look at your Recurring tab to see all of your subscriptions."
    reminderText="Remind me to cancel subscriptions"
  />
);

export const SpendingQuizQuestion2FollowUp = (step: ContinueProps) => (
  <FollowUpBase
    {...step}
    type="budget"
    image={<Question2 />}
    title="Budget and reach your financial goals faster"
    description="Tracking your spending could result in more savings."
    reminderText="Remind me to set up a Budget"
  />
);

export const SpendingQuizQuestion3FollowUp = (step: ContinueProps) => (
  <FollowUpBase
    {...step}
    type="goals"
    image={<Question3 />}
    title="Achieve savings milestones with financial Goals"
    description="We’ll automatically transfer money into your savings so you never have to think about it."
    reminderText="Remind me to save with Goals"
  />
);

export const SpendingQuizQuestion4FollowUp = (step: ContinueProps) => (
  <FollowUpBase
    {...step}
    type="categorize"
    image={<Question4 />}
    title="Velmor Money makes categorizing transactions fun!"
    description="Our category review feature lets you review & categorize your transactions. Find it with your recent transactions on the Dashboard."
    reminderText="Remind me to categorize my transactions"
  />
);
