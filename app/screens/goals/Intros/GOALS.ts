/*
 * Holds the introduction to each goal: its look, its steps and what its button does. GoalIntro
 * looks up an entry by name and shows an "unavailable" page when there is none. The button actions
 * are functions, so links and jumps happen on press and not when the module loads.
 */
import type { ColorName, PictogramName } from '~/component-library';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';

interface Goal {
  /**
   * A line break splits the label in two; GoalIntro replaces it with a space on small screens.
   */
  label: string;
  color: ColorName;
  image: PictogramName;
  /**
   * Steps are parsed as markup, so they may contain highlight and bold tags. GoalIntro also uses
   * the step text as the React key, so no two steps of a goal may be equal. Without buttonOnPress,
   * the button does nothing unless the screen is given its own action.
   */
  intro: { buttonLabel: string; buttonOnPress?: () => unknown; steps: string[] };
}

/**
 * Opens a feature through its link. If the feature is not set up yet, the link opens the setup
 * instead.
 */
const follow = (path: string) => () => openLink(`velmormoney://link/${path}`);

/**
 * The keys are matched exactly, including their mixed case, so a renamed key is no longer found
 * under its old name. The undefined in the type makes lookups handle unknown names.
 */
export const GOALS: Record<string, Goal | undefined> = {
  lower: {
    label: 'Lower\nyour bills',
    color: 'green700',
    image: 'lowerBills',
    intro: {
      buttonLabel: 'Lower a bill',
      buttonOnPress: follow('lower-your-bills'),
      steps: [
        'Pick a bill, such as <highlight>internet</highlight> or <highlight>phone</highlight>.',
        'We negotiate a better rate for you.',
        'You only pay if we find <b>savings</b>.',
      ],
    },
  },
  CANCEL_SUBSCRIPTIONS: {
    label: 'Cancel unwanted\nsubscriptions',
    color: 'purpleBright700',
    image: 'cancelForMe',
    intro: {
      buttonLabel: 'See my subscriptions',
      buttonOnPress: () => jumpToHomeScreen(Route.Home_Recurring),
      steps: [
        'We find your recurring charges.',
        'Choose what you no longer need.',
        'Tap <highlight>Cancel</highlight> and we take it from there.',
      ],
    },
  },
  savings: {
    label: 'Grow\nyour savings',
    color: 'green700',
    image: 'futurePlan',
    intro: {
      buttonLabel: 'Start saving',
      buttonOnPress: follow('smartsavings/suggestedGoals'),
      steps: [
        'Name a goal and set a target.',
        'Let <highlight>Smart Savings</highlight> move what you can afford.',
        'Pause or withdraw <b>any time</b>.',
      ],
    },
  },
  STICK_TO_A_BUDGET: {
    label: 'Stick\nto a budget',
    color: 'blue700',
    image: 'budgeting',
    intro: {
      buttonLabel: 'Go to my budget',
      buttonOnPress: follow('budget'),
      steps: [
        'We start from your income and bills.',
        'Set a limit for the <highlight>categories</highlight> that matter.',
        'See what is left to spend, every day.',
      ],
    },
  },
  IMPROVE_CREDIT: {
    label: 'Improve\nyour credit',
    color: 'blue700',
    image: 'creditScore',
    intro: {
      buttonLabel: 'See my credit score',
      // Opened directly because the follow helper would insert a "link" segment that this address
      // does not have.
      buttonOnPress: () => openLink('velmormoney://dashboard/creditReport'),
      steps: [
        'Check your score without hurting it.',
        'Learn which <highlight>factors</highlight> hold it back.',
        'Hear from us when your report changes.',
      ],
    },
  },
  PAY_DOWN_DEBT: {
    label: 'Pay down\nyour debt',
    color: 'purpleBright700',
    image: 'eliminateDebt',
    intro: {
      buttonLabel: 'Make a plan',
      buttonOnPress: follow('debtpaydown'),
      steps: [
        'Choose the cards that you want to pay off.',
        'Set a <highlight>monthly goal</highlight> for each.',
        'Watch your balances fall.',
      ],
    },
  },
};
