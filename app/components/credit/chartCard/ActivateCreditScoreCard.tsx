/*
 * Invites the user to activate the credit score, with gray bars and an empty chart where the real
 * values would be. The card records that it was viewed and tapped, but leaves it to `onPress` to
 * decide what opens.
 */
import { Box, Button, Card, CardFooter, Icon, Row, Text } from '~/component-library';
import {
  CARD_FOOTER_BUTTON_HEIGHT,
  CARD_HEIGHT,
} from '~/components/dashboard/chartCard/chartCardSizes';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import {
  trackDashboardSwipeyCardViewed,
  trackMonitorCreditScoreCTATapped,
  trackMonitorCreditScoreCTAViewed,
} from '../dashboardCard/creditCardEvents';
import { CreditScoreEmptyChart } from './CreditScoreEmptyChart';

/**
 * The look that the gray placeholder bars share; each bar adds only its own size.
 */
const BAR = {
  backgroundColor: 'qz-component-skeletonLoader-default',
  borderRadius: 'qz-dimension-border-radius-small',
} as const;

export function ActivateCreditScoreCard({
  onPress,
  loading,
}: {
  onPress: () => void;
  /**
   * Shows the button as busy and also disables it. `CreditScoreCard` sets this not only while data
   * loads, but also for a user who is locked out.
   */
  loading: boolean;
}) {
  // The events belong to the appearance of the card. Sent from the render itself, they would be
  // repeated whenever `loading` changes.
  useEffectOnce(() => {
    trackDashboardSwipeyCardViewed('Credit Score', 'Inactive');
    trackMonitorCreditScoreCTAViewed('Inactive');
  });
  // The tap is recorded before `onPress` runs, so it is counted whatever the caller then does.
  const activate = () => {
    trackMonitorCreditScoreCTATapped('Inactive');
    onPress();
  };
  // The footer lies outside the box, so its height is subtracted from the content. That keeps the
  // card as tall as `CreditScoreErrorCard`, which has no footer and uses the full `CARD_HEIGHT`.
  return (
    <Card
      footer={
        <CardFooter
          footerType="singleButton"
          button={
            <Button
              label="Activate Credit Score"
              size="medium"
              isLoading={loading}
              isDisabled={loading}
              onPress={activate}
            />
          }
        />
      }
    >
      <Box
        height={CARD_HEIGHT - CARD_FOOTER_BUTTON_HEIGHT}
        pt={3}
        ph={3}
        justifyContent="space-between"
      >
        <Row alignItems="center" gap={1}>
          <Box flex={1} gap={1}>
            <Text.CaptionRegular color="qz-color-text-subtle">Credit Score</Text.CaptionRegular>
            <Box {...BAR} width={124} height={20} />
          </Box>
          <Icon name="arrowCircleUp" size={26} color="qz-color-icon-disabled" />
          <Box {...BAR} width={44} height={10} />
        </Row>
        <CreditScoreEmptyChart />
      </Box>
    </Card>
  );
}
