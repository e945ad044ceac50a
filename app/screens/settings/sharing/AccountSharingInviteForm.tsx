/*
 * Collects a partner's name and email address and sends the invitation. Submitting runs in a fixed
 * order: compare the two addresses, send the mutation, record the analytics event, then hand the
 * name and address to the callback from the props. A separate query supplies a slug that decides
 * what is shown between the inputs and the button.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Input, useForm } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { inviteToOrganization } from '~/mutations/sharing/inviteToOrganization';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { AccountSharingBenefits } from './AccountSharingBenefits';
import { AccountSharingSettingPanelDocument } from './AccountSharingSettingPanel.generated';
import { ShareYourFinancesPicture } from './sharingPictures';

export interface InviteProps {
  navigateToAccountSharingInviteConfirmationScreen: (partner: {
    name: string;
    email: string;
  }) => void;
}

export function AccountSharingInviteForm({
  navigateToAccountSharingInviteConfirmationScreen,
}: InviteProps) {
  const confirm = useWhileMounted(navigateToAccountSharingInviteConfirmationScreen);
  const [{ data }] = useQuery({ query: AccountSharingSettingPanelDocument, isEssential: true });
  // Undefined until the query has data, and in that time neither the benefits nor the picture is
  // rendered.
  const slug = data?.viewer?.accountSharingSettings.slug;
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({ required: 'Full Name is required' }),
      email: Input.Text.Email.config({ required: 'Email Address is required' }),
      emailConfirmation: Input.Text.Email.config({
        required: 'Email Address Confirmation is required',
      }),
    },
    async onSubmit({ name, email, emailConfirmation }) {
      // The comparison comes first, so a mismatch sends no request. The error is keyed by input
      // name, here the first email input.
      if (email !== emailConfirmation) return { email: 'Email entries must match.' };
      try {
        await inviteToOrganization({ name, email });
      } catch (error) {
        // Returning here skips the event and the confirmation, so a failed invitation is neither
        // counted as shared nor announced as sent.
        return handleMutationError(error);
      }
      trackEvent('Account Shared Mobile');
      return confirm({ name, email });
    },
  });

  // The picture is larger than its 112-high box: at top -16 with height 140 it ends at 124, 12
  // past the bottom. The negative zIndex and disabled pointer events keep that overlap from
  // covering the neighbouring controls or catching their taps.
  return (
    <Box gap={3}>
      <Box gap={2}>
        <Input.Text label="Full name" autoComplete="off" formProps={formProps.name} />
        <Input.Text.Email label="Email address" autoComplete="off" formProps={formProps.email} />
        <Input.Text.Email
          label="Re-enter email address"
          autoComplete="off"
          formProps={formProps.emailConfirmation}
        />
      </Box>
      {slug === 'account-sharing-settings-panel_on' ? (
        <AccountSharingBenefits />
      ) : (
        slug && (
          <Box height={112} zIndex={-1} pointerEvents="none">
            <Box position="absolute" top={-16} right={-80}>
              <ShareYourFinancesPicture width={350} height={140} />
            </Box>
          </Box>
        )
      )}
      <Button
        label="Share my account"
        width="auto"
        isLoading={isSubmitting}
        onPress={() => void handleSubmit()}
      />
    </Box>
  );
}
