/*
 * Turns an insight's type and count into a card with a title and a sentence about the user's
 * subscriptions or bills. Both card designs take their wording from one table that is keyed by
 * type, so a text changed there can show up in either design. The older design builds a full
 * sentence around the count, while the redesign sets the count beside a fixed line. The redesign's
 * layout takes plain values, so it can also show numbers that don't come from an insight.
 */
import { Box, Card, Icon, Row, Text, type IconName } from '~/component-library';
import type { createInsightCards } from '~/models/onboarding/createInsightCards';

/**
 * Derived from the return type of `createInsightCards`, so a new card type there fails to compile
 * here until `WORDS` has an entry for it.
 */
export type Insight = ReturnType<typeof createInsightCards>[number];

/**
 * `InsightCard` reads `opening`, `icon` and `rest`; the redesigned card reads `line` instead. Both
 * use `title`.
 */
interface Words {
  title: string;
  icon: IconName;
  line: string;
  opening: string;
  /**
   * Returns the text after the count. `s` is the plural ending, which is empty if the count is 1.
   */
  rest: (s: string, count: number) => string;
}

const WORDS: Record<Insight['type'], Words> = {
  active_subscription: {
    title: 'Active Subscriptions',
    icon: 'budget',
    line: 'Track your subscriptions in the app',
    opening: 'We see you have',
    rest: (s) => `subscription${s}. View them all in the app.`,
  },
  total_subscription: {
    title: 'Total Subscriptions',
    icon: 'budget',
    line: 'See all your subscription payments in one place',
    opening: 'You have a total of',
    // The conjunction depends on the count as well. A count of 1 gives "You have a total of 1
    // active or canceled subscription.", and 3 gives "3 active and canceled subscriptions."
    rest: (s, count) =>
      `active ${count < 2 ? 'or' : 'and'} canceled subscription${s}. See all your subscription payments in one place.`,
  },
  cancelable_subscriptions: {
    title: 'Cancelable Subscriptions',
    icon: 'moneyBag',
    line: 'Cancel subscriptions with a few taps',
    opening: 'You have',
    rest: (s) => `cancelable subscription${s}. Let us cancel them for you.`,
  },
  negotiable_bills: {
    title: 'Negotiable Bills',
    icon: 'receipt',
    line: 'Let us lower your bills - we have a 90% success rate',
    opening: 'You have',
    rest: (s) =>
      `bill${s} that could be lowered. Let us lower your bills - we have a 90% success rate!`,
  },
  total_bills: {
    title: 'Total Bills',
    icon: 'receipt',
    line: 'View them all in the app and stay on top of your upcoming bills',
    opening: 'You have',
    rest: (s) =>
      `recurring bill${s}. View them all in the app and stay on top of your upcoming bills.`,
  },
};

/**
 * Joins `opening`, the count and `rest` with single spaces, and nests the count in its own text
 * element so that it can be bold and coloured. Types that end in `_bills` get the warning colour
 * and the others the brand colour, so the suffix of a new type decides its colour. Only a count of
 * exactly 1 drops the plural "s"; 0 reads as "0 subscriptions".
 */
export function InsightCard({ type, count }: Insight) {
  const { title, icon, opening, rest } = WORDS[type];
  return (
    <Card variant="secondary">
      <Row p={2} gap={2} alignItems="flex-start">
        <Icon name={icon} />
        <Box flex={1} gap={0.5}>
          <Text.LabelRegular weight="demibold">{title}</Text.LabelRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {`${opening} `}
            <Text.ParagraphRegular
              weight="demibold"
              color={
                type.endsWith('_bills')
                  ? 'qz-color-text-semantic-metricWarning'
                  : 'qz-color-text-brand'
              }
            >
              {String(count)}
            </Text.ParagraphRegular>
            {` ${rest(count === 1 ? '' : 's', count)}`}
          </Text.ParagraphRegular>
        </Box>
      </Row>
    </Card>
  );
}

/**
 * Knows nothing of insight types, so callers can pass any count and text. The minimum width of the
 * number's column keeps the titles of stacked cards aligned while the numbers are short.
 */
export const CountCard = ({
  count,
  title,
  line,
}: {
  count: number;
  title: string;
  line: string;
}) => (
  <Card>
    <Row p={2} gap={2} alignItems="center">
      <Box minWidth="15%">
        <Text.HeadingRegular align="center" color="qz-color-text-brand">
          {String(count)}
        </Text.HeadingRegular>
      </Box>
      <Box flex={1} gap={0.5}>
        <Text.LabelRegular weight="demibold">{title}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">{line}</Text.ParagraphRegular>
      </Box>
    </Row>
  </Card>
);

export const InsightCardRedesignExperiment = ({ type, count }: Insight) => (
  <CountCard count={count} title={WORDS[type].title} line={WORDS[type].line} />
);
