/*
 * Lists the detected subscriptions with their billing frequency and charge, then lets the user go
 * on to canceling or leave. The data comes from the shared overview hook, and both footer buttons
 * only call back to the parent, which decides what comes next.
 */
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRow,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  ServiceLogo,
} from '~/component-library';
import { FooterButton } from '~/components/onboarding/FooterButton';
import { useSubscriptionOverviewData } from './useSubscriptionOverviewData';

interface Props {
  /**
   * Text of the button that calls exitFlow; the cancel button has a fixed label.
   */
  buttonLabel: string;
  exitFlow: () => void;
  continueToCancel: () => void;
}

export function ReviewSubscriptionsBreakdown({ buttonLabel, exitFlow, continueToCancel }: Props) {
  const subscriptions = useSubscriptionOverviewData()?.subscriptions;
  // Tests for a missing list, not an empty one: an empty array is truthy, so it gets past the
  // loader and gives a card without rows. Because the hook returns null until its last page is in,
  // a partial list is not shown.
  if (!subscriptions) return <ScreenLoader loading />;
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <>
          <FooterButton
            mb={1.5}
            variant="secondary"
            label="Cancel a Subscription"
            onPress={continueToCancel}
          />
          <FooterButton disableTopPadding label={buttonLabel} onPress={exitFlow} />
        </>
      }
    >
      <Box ph={3} pb={2} gap={3}>
        <ScreenTitle
          title="Your Subscription breakdown"
          description="Here’s all of the subscriptions we detected."
        />
        <Card variant="secondary" sectionHeader={<CardSectionHeader label="Cost breakdown" />}>
          {subscriptions.map(({ node, name, billedFrequencyText, recurringChargeText }, index) => (
            <ContentRow
              key={node.id}
              border={index < subscriptions.length - 1}
              logo={<ServiceLogo service={node.service} subscription={node} size={36} />}
              label={{ text: name, numberOfLines: 2 }}
              description={billedFrequencyText}
              value={recurringChargeText}
            />
          ))}
        </Card>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
