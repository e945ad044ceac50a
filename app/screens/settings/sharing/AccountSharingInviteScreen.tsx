/*
 * Loads the viewer and shows either the current sharing state or the invitation form. Someone on
 * either side of a sharing gets AccountSharingCard, while a viewer with no partner gets
 * AccountSharingInviteForm, which receives this screen's props unchanged.
 */
import { Box, ScreenLoader, ScrollBoxIfNeeded, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { AccountSharingCard } from './AccountSharingCard';
import { AccountSharingInviteForm, type InviteProps } from './AccountSharingInviteForm';
import { AccountSharingInviteScreenDocument } from './AccountSharingInviteScreen.generated';

export function AccountSharingInviteScreen(props: InviteProps) {
  const appName = useAppName();
  // Never uses the cache, because the partner accepts the invitation outside of this app.
  const [{ data }] = useQuery({
    query: AccountSharingInviteScreenDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const viewer = useKeptWhile(!data?.viewer, data?.viewer);
  // Everything below relies on this return and reads viewer without a null check.
  if (!viewer) return <ScreenLoader loading />;

  // The "handled" setting lets a tap on the form's button work while the keyboard is open;
  // otherwise the first tap would only close the keyboard. The heading depends on viewer.secondary
  // alone, so an owner who already has a partner still reads "Share your finances".
  return (
    <ScrollBoxIfNeeded
      safeBottom
      flexGrow={1}
      backgroundColor="qz-color-surface-default"
      keyboardShouldPersistTaps="handled"
    >
      <Box p={3} pt={1} gap={3}>
        <Box gap={1}>
          <Text.HeadingLarge accessibilityRole="header">
            {viewer.secondary ? 'Shared Account' : 'Share your finances'}
          </Text.HeadingLarge>
          <Text.ParagraphLarge color="qz-color-text-subtle">
            {`Sharing the same ${appName} account with your partner allows you to view and plan your finances together.`}
          </Text.ParagraphLarge>
        </Box>
        {viewer.secondary || viewer.organization?.secondaryUser ? (
          <AccountSharingCard viewer={viewer} />
        ) : (
          <AccountSharingInviteForm {...props} />
        )}
      </Box>
    </ScrollBoxIfNeeded>
  );
}
