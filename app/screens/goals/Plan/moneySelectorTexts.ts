/*
 * Holds texts and limits for entering amounts of money.
 */
import {
  LARGEST_GOAL_TARGET_CENTS,
  SMALLEST_GOAL_TARGET_CENTS,
} from '~/models/goals/goalConstants';

export const MONEY_SELECTOR_PROMPT = 'Changing this number will override our calculations.';
export const EDIT_MONTHLY_INCOME_TITLE = 'Edit Monthly Income';

/**
 * The limits are the constants that `useEditForm` also checks, so a target within them passes the
 * range check there too.
 */
export const TARGET_ENTRY = {
  headerTitle: 'Goals',
  title: 'How much do you want to save for this goal?',
  subtitle: 'Setting the right goal target is important, but you can always adjust this later.',
  minimumCents: SMALLEST_GOAL_TARGET_CENTS,
  maximumCents: LARGEST_GOAL_TARGET_CENTS,
};
