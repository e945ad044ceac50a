/*
 * Decides what the dashboard list shows for the credit score: nothing, an invitation to enroll or
 * migrate, a message about a missing score, or the score with its change and gauge. Values from
 * the props win, and the hook for existing data fills in those that are null. The checks run in a
 * fixed order, so the code after them can rely on an enrolled user and a newest entry that isn't
 * an unscorable code. A press first calls the parent's `onPress` and then leads to the credit
 * report.
 */
import { DateTime } from 'luxon';
import { Box, Button, Card, CardTitle, Icon, Pressable, Row, Text } from '~/component-library';
import { readScore } from '~/models/credit/cleanScoreHistory';
import type { ExperianSubscription, ScorePoint } from '~/models/credit/CreditReport';
import { getScoreChange } from '~/models/credit/getScoreChange';
import {
  CreditScoreText,
  getScoreText,
  MIN_SCORE,
  SCORE_SEGMENTS,
} from '~/models/credit/scoreBands';
import { UNSCORABLE_CODES } from '~/models/credit/unscorableCodes';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { useExistingBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { pluralize } from '~/utilities/text/pluralize';
import { getSegmentColor } from '../creditColors';
import { useVelmorCreditScoreEligibility } from '../useVelmorCreditScoreEligibility';
import { CreditScoreEmptyCard } from './CreditScoreEmptyCard';
import { CreditScoreProcessingCard } from './CreditScoreProcessingCard';
import { SegmentedProgressGauge } from './SegmentedProgressGauge';
import { useVelmorCreditScoresExperience } from './useVelmorCreditScoresExperience';

/**
 * Must stay in ascending order, because the gauge starts each segment where the one before it
 * ends.
 */
const BANDS = [
  CreditScoreText.Poor,
  CreditScoreText.Fair,
  CreditScoreText.Good,
  CreditScoreText.Excellent,
];

/**
 * `none` applies when the score has no direction of change, for example because there is nothing
 * to compare it with.
 */
const ICONS = {
  none: { name: 'remove', color: 'qz-color-icon-subtle' },
  up: { name: 'arrowUpward', color: 'qz-color-icon-semantic-success' },
  down: { name: 'arrowDownward', color: 'qz-color-icon-semantic-metricWarning' },
} as const;

interface Props {
  /**
   * Newest entry first. Null means that the parent has no data, and the card then uses the
   * existing data.
   */
  basicCreditData: readonly ScorePoint[] | null;
  experianSubscription: ExperianSubscription | null;
  loading: boolean;
  showNextReportNotice: boolean;
  /**
   * Only passed on to the empty card, which hands it to the enrollment modal.
   */
  enrollmentPath: string;
  /**
   * Called before the navigation to the credit report, so the parent can track the press.
   */
  onPress: () => void;
}

/**
 * The credit score in the dashboard's card list. The dashboard's carousel has its own
 * `CreditScoreCard`.
 */
export function CreditScoreCard({
  loading,
  showNextReportNotice,
  enrollmentPath,
  onPress,
  ...given
}: Props) {
  const existing = useExistingBasicCreditScoreData();
  const { requiresVelmorCreditMigration, isUnknown } = useVelmorCreditScoresExperience();
  const { isLockedOut } = useCreditScoreState();
  const { isEligibleForCreditScore } = useVelmorCreditScoreEligibility();
  // The fallback applies to each value separately, so the history and the subscription can come
  // from different sources. An empty array isn't null and therefore doesn't fall back.
  const history = given.basicCreditData ?? existing.basicCreditData ?? [];
  const subscription = given.experianSubscription ?? existing.experianSubscription;
  const [latest] = history;

  // This return must stay below all the hooks, since React needs them to run in the same order on
  // every render. `isLockedOut` hides the card only while it's undefined; both true and false let
  // it through.
  if (loading || isUnknown || !isEligibleForCreditScore || isLockedOut === undefined) return null;
  // The migration comes first, so even an enrolled user gets the empty card until the migration is
  // done. A missing subscription counts as not enrolled.
  if (requiresVelmorCreditMigration || !subscription?.isEnrolledWithExperian) {
    return (
      <CreditScoreEmptyCard
        {...{ requiresVelmorCreditMigration, enrollmentPath }}
        supportPhoneNumber={subscription?.supportPhoneNumber}
      />
    );
  }
  // With an empty history `firstScore` is undefined, which gives the general processing message.
  // Otherwise it is the code that selects the reason.
  if (!latest || UNSCORABLE_CODES.includes(latest.score))
    return <CreditScoreProcessingCard firstScore={latest?.score} />;

  const score = readScore(latest);
  const band = getScoreText(score);
  // If there is no change to report, both values become null, which gives "No change" and the
  // `none` icon. For 712 after 700 they are "up" and 12, which gives "12 points".
  const { direction = null, change = null } = getScoreChange(history) ?? {};
  const changeText = change === null ? 'No change' : `${change} ${pluralize(change, 'point')}`;
  // Compares the dates as text. That works because both have the form year-month-day, where
  // alphabetical order is also date order. A report due today counts as waiting, and one without a
  // date doesn't.
  const isReportWaiting =
    !!subscription.nextReportDate && subscription.nextReportDate <= DateTime.now().toISODate();
  const open = () => {
    onPress();
    void jumpToHomeScreen(Route.Home_CreditReport);
  };

  return (
    <Card mh={2} mb={3} title={<CardTitle title="Credit Score" />}>
      <Pressable
        accessibilityLabel={`Credit score ${score}, ${band}, ${direction ? `${direction} ` : ''}${changeText}`}
        onPress={open}
      >
        <Row p={3} alignItems="center">
          <Box flex={1} gap={0.5}>
            <Text.LabelLarge>{band}</Text.LabelLarge>
            <Row alignItems="center" gap={0.5}>
              <Icon {...ICONS[direction ?? 'none']} size={16} />
              <Text.CaptionRegular color="qz-color-text-subtle">{changeText}</Text.CaptionRegular>
            </Row>
          </Box>
          <SegmentedProgressGauge
            value={score}
            min={MIN_SCORE}
            diameter={65}
            strokeWidth={7}
            segments={BANDS.map((segment) => ({
              upperBound: SCORE_SEGMENTS[segment].maxScore,
              color: getSegmentColor(segment, band),
            }))}
          />
          <Text.HeadingRegular flex={1} align="right" color="qz-color-text-default">
            {score}
          </Text.HeadingRegular>
        </Row>
      </Pressable>
      {showNextReportNotice && isReportWaiting && (
        <Row ph={3} pv={2} gap={1} alignItems="center" backgroundColor="qz-color-fill-subtle">
          <Text.CaptionRegular flex={1}>
            {'You have a new credit\nreport waiting for you!'}
          </Text.CaptionRegular>
          <Button
            label="Get it now"
            variant="primaryOnDark"
            size="medium"
            width="auto"
            onPress={open}
          />
        </Row>
      )}
    </Card>
  );
}
