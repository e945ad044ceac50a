/*
 * Shows a card for each known interest stored during the quiz, linking to the matching feature.
 * `getLinks` makes the table of possible cards from the props, and the component looks up the
 * user's interests in it. Pressing a card runs its `open` function, which hands over to the app's
 * navigation helpers.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Box, CardClickable, CardText, CardTitle } from '~/component-library';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { Interest } from '../FollowUpBase';

interface Props {
  interests: readonly string[];
  yearlySubscriptionCost: number;
  isBudgetSetUp: boolean;
}

interface InterestLink {
  headline: string;
  description: string;
  open: () => void;
}

const entryPoint = 'SpendingQuiz';
const conversionScreen = Route.SpendingQuiz_Results;

/**
 * Returns a press handler rather than opening anything right away. The handler sends the funnel
 * event first and does not wait for the navigation to finish.
 */
const start = (feature: string, open: () => Promise<void>) => () => {
  trackFunnelStart({ entryPoint, feature });
  void open();
};

/**
 * The return type allows a lookup by any string and makes the result possibly undefined, while
 * `satisfies` still makes the compiler demand an entry for each `Interest`.
 */
const getLinks = ({
  yearlySubscriptionCost,
  isBudgetSetUp,
}: Props): Partial<Record<string, InterestLink>> =>
  ({
    subscriptions: {
      headline: 'Cancel a Subscription',
      description: `You currently pay ${formatWholeAmount(yearlySubscriptionCost)}/year for subscriptions.`,
      open: start('SubscriptionCancellation', () =>
        openModal(Route.AppModal_CancelSubscription, { mode: 'search', conversionScreen }),
      ),
    },
    budget: {
      headline: isBudgetSetUp ? 'Manage Budget' : 'Set up a Budget',
      description: isBudgetSetUp
        ? 'Review your budget to ensure you’re optimizing your savings'
        : 'Confirm your monthly income and bills, and we’ll help you optimize your savings.',
      // Does not go through `start`, so no funnel event is sent from here. The helper receives the
      // entry point instead.
      open: () =>
        navigateToManageBudget({
          entryPoint: BudgetEntryPoint.spendingQuiz,
          isBudgetSetUp,
          conversionScreen,
        }),
    },
    goals: {
      headline: 'Start a Goal',
      description: 'You could save ~$1,635 over the next year with Goals.',
      open: start('FinancialGoals', () => navigateToGoalsRoot(entryPoint)),
    },
    categorize: {
      headline: 'Categorize Transactions',
      description: 'See if you have transactions to review.',
      open: start('CategoryReview', () => openModal(Route.AppModal_ReviewCategories)),
    },
  }) satisfies Record<Interest, InterestLink>;

/**
 * Links to the features that the user wants to be reminded of, in the order in which they chose
 * them.
 */
export function SpendingQuizInterests(props: Props) {
  const links = getLinks(props);
  // An interest without a link becomes an empty array, which `flatMap` removes, so `['goals',
  // 'unknown']` yields one card. The headline serves as the key below, so an interest must not
  // appear twice.
  const chosen = props.interests.flatMap((interest) => links[interest] ?? []);
  if (chosen.length === 0) return null;
  return (
    <Box mh={3} mb={1.5}>
      <CardTitle title="Your interests" />
      {chosen.map(({ open, ...text }) => (
        <CardClickable
          key={text.headline}
          mb={1.5}
          text={<CardText {...text} hasChevron />}
          onPress={open}
        />
      ))}
    </Box>
  );
}
