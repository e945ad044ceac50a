/*
 * Invites a user without a usable credit score to get one, with a grayed-out imitation of the real
 * card. Mounting it sends a view event. Both the title link and the card body go through `open`,
 * which sends the tap event and then opens the modal for either migration or enrollment.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Box, Card, CardTitle, Icon, Pressable, Row, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { EmptyCreditScoreChart } from '../EmptyCreditScoreChart';
import { trackGetYourScoreCTATapped, trackGetYourScoreCTAViewed } from './creditCardEvents';

/**
 * Shared by the pill with the points and the three locked digits, so that they look alike.
 */
const PLACEHOLDER = {
  backgroundColor: 'qz-component-skeletonLoader-default',
  alignItems: 'center',
} as const;

interface Props {
  /**
   * Undefined is treated like false and leads to enrollment.
   */
  requiresVelmorCreditMigration: boolean | undefined;
  supportPhoneNumber: string | null | undefined;
  enrollmentPath: string;
  /** The entry point of the analytics funnel that starts when the user presses the card. */
  entryPoint?: string;
}

export function CreditScoreEmptyCard({
  requiresVelmorCreditMigration,
  supportPhoneNumber,
  enrollmentPath,
  entryPoint = 'Dashboard_StandAloneEmptyCard',
}: Props) {
  // Runs as an effect rather than during render, so a new render of the same card doesn't count as
  // another view.
  useEffectOnce(trackGetYourScoreCTAViewed);

  // The card body passes true and the title link passes false. Both send the tap event, but only
  // the body starts the analytics funnel.
  function open(startsFunnel: boolean) {
    trackGetYourScoreCTATapped();
    if (startsFunnel) trackFunnelStart({ entryPoint, feature: 'CreditScore' });
    // The migration modal opens without params. The enrollment modal needs the phone number as a
    // string or null, so undefined becomes null.
    if (requiresVelmorCreditMigration) void openModal(Route.AppModal_ExperianVelmorCreditMigration);
    else
      void openModal(Route.AppModal_CreditScoreEnroll, {
        isEnrolled: false,
        supportPhoneNumber: supportPhoneNumber ?? null,
        enrollmentPath,
      });
  }

  // "Good", "0 points" and the locks are fixed decoration. They are hidden from screen readers,
  // which would otherwise announce them as real results, and the label of the `Pressable`
  // describes the action instead.
  return (
    <Card
      mh={2}
      mb={3}
      title={
        <CardTitle
          title="Credit Score"
          rightContent="link"
          label="Get Your Score"
          onPress={() => open(false)}
        />
      }
    >
      <Pressable accessibilityLabel="Unlock your credit score" onPress={() => open(true)}>
        <Row p={3} alignItems="center" justifyContent="space-between" aria-hidden aria-disabled>
          <Box gap={0.5} alignItems="flex-start">
            <Text.LabelLarge color="qz-color-text-disabled">Good</Text.LabelLarge>
            <Row
              {...PLACEHOLDER}
              ph={1}
              pv={0.25}
              gap={0.5}
              borderRadius="qz-dimension-border-radius-round"
            >
              <Icon name="arrowUpward" size={14} color="qz-color-icon-disabled" />
              <Text.CaptionRegular color="qz-color-text-disabled">0 points</Text.CaptionRegular>
            </Row>
          </Box>
          <EmptyCreditScoreChart />
          <Row gap={0.5}>
            {[0, 1, 2].map((digit) => (
              <Box
                key={digit}
                {...PLACEHOLDER}
                width={22}
                height={32}
                justifyContent="center"
                borderRadius="qz-dimension-border-radius-small"
              >
                <Icon name="lock" size={15} color="qz-color-icon-disabled" />
              </Box>
            ))}
          </Row>
        </Row>
      </Pressable>
    </Card>
  );
}
