/*
 * Shows a welcome card that invites the user to add more accounts, until they dismiss it. The
 * dismissal is kept in the dismissibles state under one key, which the card reads on each render.
 * Opening the modal for adding accounts leaves that state alone, so the card is still there
 * afterwards.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Card, CardFooter, CardTitle, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { MoneyChartVector } from '../pictures';

/**
 * The negative offsets push the drawing 10 past the top and right edges of the padded box, and the
 * wide right padding there keeps the text clear of it.
 */
const CORNER = { position: 'absolute', top: -10, right: -10 } as const;

function addAccounts() {
  trackEvent('Dizo Activated Via Delayed Onboarding Tapped');
  void openModal(Route.AppModal_GrowAddAssetDebt, { type: 'asset' });
}

function dismissCard() {
  trackEvent('Delayed onboarding card dismissed Tapped');
  // The key must match the one that DelayedOnboardingCard reads. Otherwise, the card would stay
  // after being dismissed.
  dismiss('netWorthDelayedOnboarding');
}

export function DelayedOnboardingCard() {
  if (useDismissedValue('netWorthDelayedOnboarding')) return null;
  return (
    <Card
      mb={3}
      title={
        <CardTitle title="Complete Accounts" rightContent="dismissable" onPress={dismissCard} />
      }
      footer={
        <CardFooter
          footerType="singleButton"
          button={<Button label="Add more accounts" onPress={addAccounts} />}
        />
      }
    >
      <Box p={3} pr={11} gap={1}>
        <Box style={CORNER}>
          <MoneyChartVector width={120} height={120} />
        </Box>
        <Text.LabelRegular weight="demibold">Welcome to Net Worth!</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Net worth tracking is not just for the rich and famous, but is a great way for anyone to
          track their financial health. To calculate it, we’ll take the assets you own and subtract
          your debts.
        </Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
