import { BannerInline, Box } from '~/component-library';
import { LoginInsteadLink } from './LoginInsteadLink';

/**
 * Warns the user if an account was already created on this device, so that they do not sign up
 * twice.
 */
export function ExistingAccountWarning({ existingAccounts }: { existingAccounts: string[] }) {
  const [email] = existingAccounts;
  if (email === undefined) return null;
  return (
    <Box gap={2} mv={2} alignItems="center">
      <BannerInline
        variant="informational"
        icon="info"
        body={`It looks like an account has already been created on this device (${email})`}
      />
      <LoginInsteadLink />
    </Box>
  );
}
