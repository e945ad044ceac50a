/*
 * Renders the four still pages that explain the ring: habits, payments, purchases and a closed
 * ring. Each page fills the shared onboarding screen with an `Example`, which puts a preview ring
 * above its rows. The first three pages move on through `useGoToStep`, while the last takes its
 * button from `useCreatePlan` and so creates the plan. Percentages, totals and row amounts are
 * separate literals, so changing a row does not move the ring above it.
 */
import type { ReactNode } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import {
  Box,
  Card,
  ContentRow,
  type ContentRowProps,
  Icon,
  ProgressRing,
  Row,
  Text,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { useRingGeometry } from '~/components/debtPaydown/ring/useRingGeometry';
import {
  DebtPaydownPlanOnboardingStep as Step,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AnimatedRingArrows } from '../AnimatedRingArrows';
import { DebtPaydownOnboardingScreen } from '../setup/DebtPaydownOnboardingScreen';
import { type StepProps, useGoToStep } from '../setup/stepNavigation';
import { IconWithBadge } from '../shared/paidBadges';
import { DebtPaydownOnboardingPreviewRing } from './DebtPaydownOnboardingPreviewRing';
import { useCreatePlan } from './useCreatePlan';

/**
 * Picked by row index in `paidCard`, so the order here is the order of the cards from top to
 * bottom.
 */
const CARD_COLORS = [
  'qz-color-category-custom-figJam',
  'qz-color-category-custom-oliveGrove',
  'qz-color-category-custom-crimsonBlaze',
] as const;

/**
 * Full width of a row, and the base for the scales below: a width of 250 gives 250 / 292, or about
 * 0.86, and 227 gives about 0.78. `FadingRows` reads one fading entry per row, so it can show at
 * most three rows. It also uses the opacity as the React key, so the opacities have to differ.
 */
const ROW_WIDTH = 292;

// Scales the whole row, because a row that is only narrower would cut off its label.
const FADING = [
  { width: ROW_WIDTH, opacity: 1 },
  { width: 250, opacity: 0.6 },
  { width: 227, opacity: 0.3 },
].map(({ width, opacity }) => ({ opacity, transform: [{ scale: width / ROW_WIDTH }] }));

/**
 * Takes the ring as a prop and the rows as children, so that the spacing between them is the same
 * on all four pages.
 */
const Example = ({ ring, children }: { ring: ReactNode; children: ReactNode }) => (
  <Box alignItems="center" gap={3}>
    {ring}
    {children}
  </Box>
);

/**
 * Shows example rows that fade from top to bottom. Screen readers announce them as one picture,
 * because their texts are only examples.
 */
const FadingRows = ({ label, rows }: { label: string; rows: ContentRowProps[] }) => (
  <Box width={ROW_WIDTH} gap={0.5} accessible accessibilityRole="image" accessibilityLabel={label}>
    {rows.map((row, index) => (
      <Box key={FADING[index]!.opacity} style={FADING[index]} aria-hidden>
        <Card variant="secondary" slot={<ContentRow {...row} />} />
      </Box>
    ))}
  </Box>
);

/**
 * Always shows the paid-off badge. The second page passes a badge size of 18, and the last page
 * leaves the size to `IconWithBadge`.
 */
const paidCard = (index: number, badgeSize?: number) => (
  <IconWithBadge
    icon="creditCard"
    containerColor={CARD_COLORS[index]}
    variant="spendingCategory"
    isPaidOff
    badgeSize={badgeSize}
  />
);

/**
 * Pairs of icon and label. The icon name is also the React key of its row, so no icon may appear
 * twice.
 */
const HABITS = [
  ['arrowDownward', 'Pay your cards'],
  ['moneySignOff', 'Avoid card spend'],
  ['visibility', 'Check in weekly'],
] as const;

/**
 * First page, with a ring at 7.5 percent. Each habit gets a small ring with progress 1, so it is
 * drawn full whatever the large ring shows. The description is a lone line break, so no words
 * appear under the title.
 */
export function DebtPaydownOnboardingRingExplain1(screen: StepProps) {
  const goTo = useGoToStep(screen);
  return (
    <DebtPaydownOnboardingScreen
      title="Here's an example of how this works"
      description={'\n'}
      content={
        <Example
          ring={
            <DebtPaydownOnboardingPreviewRing percentage={7.5} total={formatWholeAmount(70_000)} />
          }
        >
          <Box gap={2}>
            {HABITS.map(([icon, label]) => (
              <Row key={icon} alignItems="center" gap={2}>
                <ProgressRing
                  progress={1}
                  size="small"
                  variant="dataPrimary"
                  logo={<Icon name={icon} size={16} />}
                  accessibilityLabel={label}
                />
                <Text.LabelRegular weight="regular">{label}</Text.LabelRegular>
              </Row>
            ))}
          </Box>
        </Example>
      }
      onContinue={() => goTo(Step.RingExplain2)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_RING_EXPLAIN_STEP_1}
    />
  );
}

/**
 * Second page, with the ring at 40 percent. The row amounts are in cents and go through
 * `formatWholeAmount`, as the total does. All three rows share one label, which is harmless for
 * the keys because `FadingRows` takes them from the fading entries.
 */
export function DebtPaydownOnboardingRingExplain2(screen: StepProps) {
  const goTo = useGoToStep(screen);
  return (
    <DebtPaydownOnboardingScreen
      title="Pay your monthly goal for each card to close this ring"
      description="Pay your goal amount every month and track progress here."
      content={
        <Example
          ring={
            <DebtPaydownOnboardingPreviewRing percentage={40} total={formatWholeAmount(50_000)} />
          }
        >
          <FadingRows
            label="Three card payments"
            rows={[15_000, 10_000, 2500].map((cents, index) => ({
              label: 'Card Payment',
              logo: paidCard(index, 18),
              value: { text: formatWholeAmount(cents), color: 'qz-color-text-semantic-success' },
            }))}
          />
        </Example>
      }
      onContinue={() => goTo(Step.RingExplain3)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_RING_EXPLAIN_STEP_2}
    />
  );
}

/**
 * Each entry holds cents, a category name and a label. The name serves twice, as the icon name and
 * as the end of the colour token `qz-color-category-spending-…`, so a new entry needs a name that
 * exists in both places. `as const` keeps the names as literal types, which the icon and colour
 * props can then be checked against.
 */
const PURCHASES = [
  [1000, 'diningDrinks', 'Dining & Drinks'],
  [6500, 'entertainmentRec', 'Entertainment'],
  [9000, 'shopping', 'Shopping'],
] as const;

/**
 * Shared by the highlighted part of the ring and by the arrows, so that both refer to the same 35
 * percent. The ring's own percentage, 17.5, is set separately.
 */
const SPENT_PERCENT = 35;

/**
 * Lays arrows over a ring that has a highlighted part. The arrows take their radius, midpoint and
 * offset from `useRingGeometry`, while the preview ring receives none of these sizes. The size and
 * stroke width given here therefore have to match the ring that is drawn, or the arrows would sit
 * off its stroke.
 */
function PushedBackRing() {
  const { radius, midPoint, topOffset } = useRingGeometry({
    size: 160,
    strokeWidth: 15,
    hasIcon: true,
  });
  // The arrows expect an animated progress. A shared value that stays at 1 gives them the end
  // state, the same value that `useRingDrawIn` reaches, without any movement.
  const atRest = useSharedValue(1);
  return (
    <Box>
      <DebtPaydownOnboardingPreviewRing
        percentage={17.5}
        total={formatWholeAmount(65_000)}
        ringProps={{
          highlightRing: true,
          highlightPercentage: SPENT_PERCENT,
          highlightColor: 'qz-color-fill-semantic-metricWarning',
        }}
      />
      <AnimatedRingArrows
        strokeProgress={atRest}
        percentage={SPENT_PERCENT}
        {...{ radius, midPoint, topOffset }}
      />
    </Box>
  );
}

/**
 * Third page. The plus sign is added to the text by hand, because the amounts in `PURCHASES` are
 * positive, and the warning colour matches the highlighted part of the ring.
 */
export function DebtPaydownOnboardingRingExplain3(screen: StepProps) {
  const goTo = useGoToStep(screen);
  return (
    <DebtPaydownOnboardingScreen
      title="Try not to spend or you'll have to play catch up"
      description="Any amount spent will need to be paid down to close the ring."
      content={
        <Example ring={<PushedBackRing />}>
          <FadingRows
            label="Three purchases that add to what is left to pay"
            rows={PURCHASES.map(([cents, name, label]) => ({
              label,
              icon: {
                name,
                containerColor: `qz-color-category-spending-${name}`,
                variant: 'spendingCategory',
              },
              value: {
                text: `+ ${formatWholeAmount(cents)}`,
                color: 'qz-color-text-semantic-metricWarning',
              },
            }))}
          />
        </Example>
      }
      onContinue={() => goTo(Step.RingExplain4)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_RING_EXPLAIN_STEP_3}
    />
  );
}

/**
 * Last page, which takes no step props because there is no next step to go to. The spread supplies
 * the button label, the busy state and the press handler. The cards are drawn at full size and
 * opacity instead of through `FadingRows`. The confetti comes after the screen so that it is drawn
 * on top.
 */
export function DebtPaydownOnboardingRingExplain4() {
  // With reduced motion the confetti does not start by itself, and nothing on this page starts it
  // later.
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  return (
    <>
      <DebtPaydownOnboardingScreen
        {...useCreatePlan()}
        title="Pay your goal amount and keep making progress"
        description="Stick to your plan and you'll achieve financial freedom."
        content={
          <Example ring={<DebtPaydownOnboardingPreviewRing percentage={100} total="$0" />}>
            <Box width={ROW_WIDTH} gap={1}>
              {['Top priority card I', 'Credit card II', 'Credit card III'].map((label, index) => (
                <Card key={label} variant="secondary">
                  <ContentRow
                    label={label}
                    logo={paidCard(index)}
                    value={{ text: 'paid', color: 'qz-color-text-semantic-success' }}
                  />
                </Card>
              ))}
            </Box>
          </Example>
        }
        debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_RING_EXPLAIN_STEP_4}
      />
      {confettiNode}
    </>
  );
}
