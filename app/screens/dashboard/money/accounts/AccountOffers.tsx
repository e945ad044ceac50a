/*
 * Holds the rows and messages of the accounts card that ask the user to do something or to wait:
 * start saving, bring in Apple Card data, link a bank. The components decide what to show from the
 * data they are given, and each press leads to a navigation or to the flow for connecting an
 * account.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ContentRow, type IconName, Row, Spinner, Text } from '~/component-library';
import { openImportInstructions } from '~/components/accounts/detail/openImportInstructions';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';
import {
  navigateToCreateNewGoal,
  navigateToGoalsActivation,
} from '~/navigation/helpers/goals/goalNavigation';
import type { AccountsCardData } from './formatAccountsCardData';

interface OfferProps {
  icon: IconName;
  label: string;
  description: string;
  onPress: () => void;
}

/**
 * Takes `icon` out of the props because `ContentRow` expects an object with a color instead of a
 * name. The rest is passed on unchanged.
 */
const Offer = ({ icon, ...row }: OfferProps) => (
  <ContentRow
    {...row}
    icon={{ name: icon, containerColor: 'qz-color-fill-iconContainer' }}
    indicator="chevronRight"
  />
);

export const StartSaving = ({ onPress }: { onPress: () => void }) => (
  <Offer icon="goal" label="Start Saving" description="Set up a goal!" onPress={onPress} />
);

/**
 * Users with savings go straight to creating a goal, the others to the activation of goals. The
 * first event is tracked for both groups, the second only for those who have yet to activate, so
 * one press can produce two events.
 */
export function handleAddAutopilotAccount(hasSavingsAccounts: boolean): void {
  const entryPoint = 'AccountsCard';
  trackEvent('Dashboard Accordion Savings Entry Point');
  if (hasSavingsAccounts) {
    void navigateToCreateNewGoal(entryPoint);
  } else {
    trackEvent('Financial Goals Start Savings Dashboard Account Card');
    void navigateToGoalsActivation({ entryPoint });
  }
}

/**
 * Shows at most one offer. Connecting comes first, because a connected card makes importing
 * statements unnecessary. If neither flag is set, the result is `false`, which React renders as
 * nothing.
 */
export function AppleCardOffer({ data }: { data: AccountsCardData }) {
  // The hook must stay above the early return, even though only the first offer uses it.
  const { connectNewMasterAccount } = useConnectAccount();
  const connectPlaidAppleCardAccount = () =>
    void connectNewMasterAccount({
      plaidInstitutionId: PLAID_APPLE_INSTITUTION_ID,
      isAppleCardAccount: true,
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      shouldPromptForLinkedAccountUpdateFirst: false,
    });

  if (data.showConnectPlaidAppleCard) {
    return (
      <Offer
        icon="creditCard"
        label="Connect your Apple Card"
        description="No more statements to import"
        onPress={connectPlaidAppleCardAccount}
      />
    );
  }
  return (
    data.showImportAppleCardStatement && (
      <Offer
        icon="creditCard"
        label="Import Apple Card statement"
        description="Last month’s is missing"
        onPress={() => openImportInstructions('appleCard')}
      />
    )
  );
}

/**
 * Stands in for the account rows when a bank is linked but has not delivered accounts yet. The
 * text already explains the wait, so the spinner has no accessibility role of its own.
 */
export const AccountsOnTheirWay = () => (
  <Row p={3} gap={2} alignItems="center">
    <Spinner size="small" accessibilityRole="none" />
    <Box flexShrink={1}>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Once your bank is done processing your data, your balances will show up here.
      </Text.ParagraphRegular>
    </Box>
  </Row>
);

/**
 * Takes the place of the rows when there are no accounts and no bank is being processed.
 */
export function LinkAccountOffer() {
  const { connectNewMasterAccount } = useConnectAccount();
  const link = () =>
    void connectNewMasterAccount({
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      isDashboardAccountCard: true,
    });
  return (
    <Box p={3} gap={2}>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Link your bank to see your balances here.
      </Text.ParagraphRegular>
      <Button label="Link an account" variant="secondary" width="full-width" onPress={link} />
    </Box>
  );
}
