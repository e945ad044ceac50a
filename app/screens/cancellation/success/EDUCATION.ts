/*
 * Holds the texts and the follow-up action for each feature that the education screen can promote.
 * The keys double as variant names: the success screen derives one from the cohort slug, checks it
 * here, and the education screen then calls its open function once the modal has closed.
 */
import { navigateToCreateNewGoal } from '~/navigation/helpers/goals/goalNavigation';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { setPaydayView } from '~/state/stores/paydayView/paydayView';
import { Route } from '~/navigation/helpers/Route';
import { openNegotiation, SUCCESS_ENTRY_POINT } from './openNegotiation';

const openUpcoming = () => jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' });

/**
 * A new entry also needs pictures under the same key, because the education screen looks both up
 * by variant.
 */
export const EDUCATION = {
  tags: {
    heading: 'Track more expenses',
    description: 'Add transaction tags to quickly understand where every dollar goes.',
    buttonLabel: 'Manage transactions',
    open: () => jumpToHomeScreen(Route.Home_Transactions),
  },
  payday: {
    heading: 'See the impact on available cash',
    description: 'Use payday view to plan in advance.',
    buttonLabel: 'Turn on payday view',
    // Switches the view on before jumping, so the upcoming list is opened with the setting already
    // made.
    open: () => {
      setPaydayView(true);
      return openUpcoming();
    },
  },
  goals: {
    heading: 'Put your savings towards the future',
    description: 'Automate transfers and reach your goals even faster.',
    buttonLabel: 'Start a Goal',
    open: () => navigateToCreateNewGoal(SUCCESS_ENTRY_POINT),
  },
  'bill-negotiation': {
    heading: 'Save more with Bill Negotiation',
    description: 'Let our experts negotiate with your providers for the best deals.',
    buttonLabel: 'See negotiable bills',
    // Null opens the negotiation without a preselected bill.
    open: () => openNegotiation(null),
  },
  upcoming: {
    heading: 'See updated recurring charges',
    description: 'Review all your upcoming bills',
    buttonLabel: 'See upcoming charges',
    open: openUpcoming,
  },
};

export type EducationVariant = keyof typeof EDUCATION;

/**
 * Checks own keys only, so an inherited name such as "toString" is refused, as is undefined. A
 * true result narrows the string for use as a key.
 */
export const isEducationVariant = (variant: string | undefined): variant is EducationVariant =>
  variant !== undefined && Object.hasOwn(EDUCATION, variant);
