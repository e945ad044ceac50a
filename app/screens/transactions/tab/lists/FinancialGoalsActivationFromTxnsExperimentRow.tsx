/*
 * Renders a list row that suggests saving for a goal, with wording and an icon chosen from an
 * optional goal template. Names and icons that are not recognized fall back to general ones, so
 * the row can be shown without a template. The row keeps no state: its buttons only report an
 * event and hand over to the dismissal or navigation helpers.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Icon, ICONS, type IconName, Pressable, Row, Text } from '~/component-library';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { dismiss } from '~/state/dismissibles/dismiss';
import type { GoalTemplate } from './GoalTemplate';

interface Props {
  isLastItemInSection: boolean;
  goalTemplate?: GoalTemplate | null | undefined;
}

/**
 * Maps a template's name to the row's title and to the phrase that completes "Start saving … with
 * an automatic savings plan." The keys must match the names exactly, including capitals.
 */
const TEXTS = new Map([
  ['Save for education', ['Save For Your Education', 'for your education']],
  ['Improve my home', ['Save For Home Improvements', 'for home improvements']],
  ['Save for an Emergency', ['Save For A Rainy Day', 'for an emergency fund']],
  ['Save for a House', ['Save For A Home', 'to buy a home']],
  ['Save for Retirement', ['Save For Retirement', 'for retirement']],
  ['Save for a Car', ['Save For A Car', 'for a car']],
  ['Pay off debt', ['Save To Pay Off Debt', 'to pay off debt']],
]);

export function getLabelAndDescriptionOrDefault(name: string | null | undefined) {
  // "Save for a Car" gives the title "Save For A Car" and the phrase "for a car". A missing or
  // unlisted name gives an empty array, so both defaults apply together.
  const [label = 'Save For Your Financial Goals', description = 'towards your goals'] =
    TEXTS.get(name ?? '') ?? [];
  return { label, description };
}

/**
 * `Object.hasOwn` ignores inherited keys such as "toString", which a plain `in` check would
 * accept. The check is also what justifies the cast to `IconName`.
 */
const getIcon = (name: string | null | undefined): IconName =>
  name && Object.hasOwn(ICONS, name) ? (name as IconName) : 'piggyBank';

/** Suggests a savings goal in a row of the transaction list. */
export function FinancialGoalsActivationFromTxnsExperimentRow({
  isLastItemInSection,
  goalTemplate,
}: Props) {
  const { label, description } = getLabelAndDescriptionOrDefault(goalTemplate?.name);
  return (
    <Row
      alignItems="flex-start"
      gap={2}
      ph={2.5}
      pv={2}
      bb={1}
      bt={isLastItemInSection ? 1 : 0}
      borderColor="qz-color-border-default"
      backgroundColor="qz-color-fill-default"
    >
      <Box width={36} alignItems="center">
        <Icon name={getIcon(goalTemplate?.icon)} color="qz-color-icon-default" />
      </Box>
      <Box flex={1} gap={0.5}>
        <Row alignItems="flex-start" justifyContent="space-between" gap={1}>
          <Box flex={1}>
            <Text.LabelRegular>{label}</Text.LabelRegular>
          </Box>
          <Pressable
            hitSlop={10}
            accessibilityLabel={`dismiss button on ${label}`}
            onPress={() => {
              // Does not hide the row by itself. The row disappears once the list is built without
              // it.
              dismiss('financialGoalsActivationFromTxns');
              trackEvent('Financial Goals Goals Transactions CTA Dismissed');
            }}
          >
            <Icon name="close" />
          </Pressable>
        </Row>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {`Start saving ${description} with an automatic savings plan.`}
        </Text.ParagraphRegular>
        <Row mt={1}>
          <Button
            variant="secondary"
            size="medium"
            label="Learn more"
            onPress={() => {
              trackEvent('Financial Goals Goals Transactions CTA Learn More Tapped');
              // `void` marks the result as deliberately not awaited.
              void navigateToGoalsRoot('TransactionsActivation');
            }}
          />
        </Row>
      </Box>
    </Row>
  );
}
