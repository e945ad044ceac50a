/*
 * Queries the user’s connections and shows them with a button for adding another institution. A
 * spinner covers the time until a viewer has arrived. If the viewer has no connections, the sheet
 * calls onAddInstitutionPress by itself and keeps the spinner. Otherwise each row runs its own
 * link flow and reports to onLinkSuccess.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ScrollBox, Spinner, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { LinkedAccountSheetDocument } from './LinkedAccountsSheet.generated';
import { MasterAccountRow } from './MasterAccountRow';

interface Props {
  onAddInstitutionPress: () => void;
  onLinkSuccess: () => void;
  /** Only used in analytics, to report where the sheet was opened. */
  isDashboardAccountCard?: boolean;
}

/**
 * Lists the linked banks, in case the account that the user wants to add belongs to one of them.
 */
export function LinkedAccountsSheet(props: Props) {
  const { onAddInstitutionPress, onLinkSuccess, isDashboardAccountCard = false } = props;
  const [{ data, fetching }] = useQuery({
    query: LinkedAccountSheetDocument,
    variables: {},
    isEssential: true,
  });
  // This is also empty while there is no viewer yet, so an empty array alone does not mean that
  // the user has no banks.
  const masterAccounts = data?.viewer?.masterAccounts?.edges ?? [];

  // Requires a finished fetch and a viewer. Checking only the length would start the linking
  // during the first load, even for users with linked banks.
  const hasNothingToOffer = !fetching && Boolean(data?.viewer) && masterAccounts.length === 0;
  // The effect event calls the latest callback without making it a dependency. A parent may pass a
  // new function on each render, and as a dependency it would start the linking again each time.
  const addInstitution = useEffectEvent(onAddInstitutionPress);
  useEffect(() => {
    if (hasNothingToOffer) addInstitution();
  }, [hasNothingToOffer]);

  if (fetching || !data?.viewer || hasNothingToOffer) {
    return (
      <Box p={6} alignItems="center">
        <Spinner variant="primary" size="large" />
      </Box>
    );
  }
  return (
    <ScrollBox flexGrow={0} flexShrink={1}>
      <Box pt={3} ph={3} pb={1} gap={1}>
        <Text.HeadingXXSmall accessibilityRole="header">Add Account</Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Select an institution below to add an account from that institution, or add an
          institution.
        </Text.ParagraphRegular>
      </Box>
      {masterAccounts.map(({ node }, index) => (
        <MasterAccountRow
          key={`${node.id}-${index}`}
          masterAccount={node}
          onLinkSuccess={onLinkSuccess}
          isDashboardAccountCard={isDashboardAccountCard}
        />
      ))}
      <Box ph={3} pt={1} pb={3}>
        <Button
          label="Add Institution"
          width="full-width"
          onPress={() => {
            // Sent only for a press. The automatic call in the effect above does not send this
            // event.
            trackEvent('Link Institution Clicked', { location: 'Add Account Bottom Sheet' });
            onAddInstitutionPress();
          }}
        />
      </Box>
    </ScrollBox>
  );
}
