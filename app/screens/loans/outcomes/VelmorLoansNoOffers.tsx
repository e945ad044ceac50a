/*
 * Tells the user that the application can't go ahead and lists other services that may help. Each
 * entry brings its own function for opening its service, and the row calls it with one value
 * worked out from the query: whether a budget is set up. The screen doesn't wait for the query, so
 * the message and the list appear at once.
 */
import { DateTime } from 'luxon';
import { Box, ContentRow, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { VelmorLoansNoOffersDocument } from './VelmorLoansNoOffers.generated';

/**
 * Goes along with each service opened from here, naming this screen as the place the user came
 * from.
 */
const conversionScreen = Route.VelmorLoans_NoOffers;

/**
 * The order here is the order on the screen, and the label is the React key, so labels must
 * differ. All `open` functions are called with the same argument; those without a parameter ignore
 * it.
 */
const OTHER_WAYS = [
  {
    label: 'Get Insights into your Credit',
    description: 'Full Credit Report, score and other resources',
    icon: 'score',
    open: () =>
      openModal(Route.AppModal_CreditScoreEnroll, {
        enrollmentPath: 'VelmorLoansLeadFlow',
        conversionScreen,
      }),
  },
  {
    label: 'Lower Your Bills',
    description: 'Velmor Money can help you lower some of your bills',
    icon: 'receipt',
    open: () => openBillNegotiationIntro({ subscription: null, conversionScreen }),
  },
  {
    label: 'Cancel Subscriptions',
    description: 'Velmor Money can cancel unwanted subscriptions for you',
    icon: 'event',
    open: () => openModal(Route.AppModal_CancelSubscription, { mode: 'search', conversionScreen }),
  },
  {
    label: 'Set Up a Budget',
    description: 'Let Velmor Money help make your card payments fit into your monthly budget',
    icon: 'moneyStack',
    // The only entry that uses the argument, which it passes on to the budget modal.
    open: (hasBudget: boolean) =>
      openModal(Route.AppModal_Budget, { isBudgetSetUp: hasBudget, conversionScreen }),
  },
] as const;

export function VelmorLoansNoOffers() {
  // The variable holds the full local date, including the day, despite its name. Because it has no
  // time of day, renders on the same day pass an equal value; a full timestamp would differ from
  // render to render.
  const [{ data }] = useQuery({
    query: VelmorLoansNoOffersDocument,
    variables: { currentMonth: DateTime.local().toISODate() },
    isEssential: true,
  });
  // The budget check runs on press, not while rendering the list, so it uses the data of the
  // latest render. If the query has no data yet, `isBudgetSetUp` receives `undefined`. The last
  // row has no border, as index 3 is not below 3.
  return (
    <SafeAreaBox edges={['bottom']} flex={1} backgroundColor="qz-color-surface-default">
      <Box mh={3} pv={2} gap={1.5} bb={1} borderColor="qz-color-border-default">
        <Text.HeadingSmall accessibilityRole="header">
          Unfortunately, we can't move forward with your application at this time
        </Text.HeadingSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          If you have a credit freeze on your account, we cannot move forward until you remove your
          credit freeze. Otherwise, a detailed email including the reasons for this decision will be
          sent to you within 24 hours at the email address you provided.
        </Text.ParagraphRegular>
      </Box>
      <ScrollBox>
        <Text.LabelSmall mh={3} mt={2} mb={1}>
          While this might not be what you expected, Velmor Money has resources and other ways to
          help you.
        </Text.LabelSmall>
        <Box pb={2}>
          {OTHER_WAYS.map(({ label, description, icon, open }, index) => (
            <ContentRow
              key={label}
              label={label}
              description={{ text: description, numberOfLines: 3 }}
              icon={icon}
              indicator="chevronRight"
              border={index < OTHER_WAYS.length - 1}
              onPress={() => void open(isBudgetSetUp(data?.viewer?.budgetPlan))}
            />
          ))}
        </Box>
      </ScrollBox>
    </SafeAreaBox>
  );
}
