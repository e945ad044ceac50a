/*
 * Opens the subscription review with a summary: how many subscriptions were found, their yearly
 * total, and how they spread over the linked accounts. The exported component waits for the shared
 * hook, then picks the summary or an empty state, along with the matching footer buttons.
 * Navigation is left to the parent through three callbacks, one for each outcome. Opening the
 * screen also dismisses an item in the dismissibles state.
 */
import { useEffect } from 'react';
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRow,
  InstitutionLogo,
  Pictogram,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { FooterButton } from '~/components/onboarding/FooterButton';
import { dismiss } from '~/state/dismissibles/dismiss';
import { capitalize } from '~/utilities/text/capitalize';
import {
  useSubscriptionOverviewData,
  type SubscriptionOverview,
} from './useSubscriptionOverviewData';

function ReviewSubscriptionsOverviewContent(overview: SubscriptionOverview) {
  const { subscriptions, subscriptionTotalText, subscriptionSavingsText } = overview;
  // Counts the subscriptions per account by matching ids, then drops accounts that have none. If
  // three subscriptions belong to account A and none to B, only A is listed, with the value 3. A
  // subscription whose account is not in the list still counts in the sentence above the rows, so
  // the rows can add up to less than that number.
  const paying = overview.accounts
    .map((account) => ({
      ...account,
      count: subscriptions.filter(({ accountId }) => accountId === account.id).length,
    }))
    .filter(({ count }) => count > 0);
  // Both extra parts are conditional: the account header appears only when there is a row to put
  // under it, and the savings line is dropped when its text is null.
  return (
    <>
      <Card variant="secondary">
        <Text.ParagraphLarge p={2}>
          {`We detected ${subscriptions.length} subscriptions costing you a total of `}
          <Text.ParagraphLarge weight="demibold">{subscriptionTotalText}</Text.ParagraphLarge> a
          year.
        </Text.ParagraphLarge>
        {paying.length > 0 && <CardSectionHeader label="Subscriptions per linked account" />}
        {paying.map(({ id, name, customType, institution, count }, index) => (
          <ContentRow
            key={id}
            border={index < paying.length - 1}
            logo={<InstitutionLogo institution={institution} size={36} />}
            label={{ text: name, numberOfLines: 2 }}
            description={capitalize(customType ?? '')}
            value={String(count)}
          />
        ))}
      </Card>
      {subscriptionSavingsText !== null && (
        <Text.ParagraphLarge align="center">
          {'Save up to '}
          <Text.LabelLarge weight="demibold">{`${subscriptionSavingsText} annually `}</Text.LabelLarge>
          by canceling just 1 subscription.
        </Text.ParagraphLarge>
      )}
    </>
  );
}

/**
 * Only the advice differs by context, because a user still in onboarding is told to link accounts
 * later, from the dashboard.
 */
const ReviewSubscriptionsOverviewEmptyState = ({ isOnboarding }: { isOnboarding: boolean }) => (
  <Card variant="secondary">
    <Box p={3} gap={2} alignItems="center">
      <Pictogram name="closerLook" accessibilityLabel="Image of magnifying glass" />
      <Text.LabelLarge align="center" weight="demibold">
        We didn’t detect any subscriptions from your linked accounts.
      </Text.LabelLarge>
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        {isOnboarding
          ? 'We recommend linking more accounts once you get to the dashboard to help us find your subscriptions.'
          : 'We recommend linking more accounts so we can find your subscriptions.'}
      </Text.ParagraphRegular>
    </Box>
  </Card>
);

interface Props {
  isOnboarding: boolean;
  onContinueWithSubscriptions: () => void;
  onContinueWithoutSubscriptions: () => void;
  /**
   * Reached only outside onboarding and with no subscriptions, the one case that shows a link
   * button.
   */
  onContinueWithLinkMoreAccounts: () => void;
}

export function ReviewSubscriptionsOverview(props: Props) {
  const overview = useSubscriptionOverviewData();
  // Runs once on mount and does not wait for the data, so the item is dismissed even if the user
  // leaves during loading. It has to stay above the early return, since hooks must run in the same
  // order on each render.
  useEffect(() => dismiss('completeSetupReviewSubscriptions'), []);
  if (!overview) return <ScreenLoader loading />;

  const hasAny = overview.subscriptions.length > 0;
  // An empty result has its own callback, so the parent can pass over the steps that need
  // subscriptions.
  const onContinue = hasAny
    ? props.onContinueWithSubscriptions
    : props.onContinueWithoutSubscriptions;
  // One Continue button is enough when there are subscriptions or the user is in onboarding.
  // Otherwise the same onContinue becomes the secondary button, labeled for the dashboard, and
  // linking more accounts takes the main place.
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        hasAny || props.isOnboarding ? (
          <FooterButton label="Continue" onPress={onContinue} />
        ) : (
          <>
            <FooterButton
              mb={1.5}
              variant="secondary"
              label="Continue to Dashboard"
              onPress={onContinue}
            />
            <FooterButton
              disableTopPadding
              label="Link More Accounts"
              onPress={props.onContinueWithLinkMoreAccounts}
            />
          </>
        )
      }
    >
      <Box ph={3} pb={2} gap={3}>
        <ScreenTitle title="Your subscription overview" description="Here’s what we know so far." />
        {hasAny ? (
          <ReviewSubscriptionsOverviewContent {...overview} />
        ) : (
          <ReviewSubscriptionsOverviewEmptyState isOnboarding={props.isOnboarding} />
        )}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
