import { Text } from '~/component-library';
import { openAuthenticationModal } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import { FamilyIntroPage } from './FamilyIntroPage';

/** Invites a user to link their account in this app to their existing Velmor account. */
export const PoweredByVelmorScreen = ({ email }: { email: string }) => (
  <FamilyIntroPage
    title="A single account for all Velmor products!"
    onContinue={() =>
      void openAuthenticationModal(Route.AuthenticationModal_LinkAccountSSO, {
        email,
        isLegacyOnboarding: false,
      })
    }
  >
    We found an existing Velmor account for <Text.Decoration underline>{email}</Text.Decoration>.
    Your Velmor account unlocks all Velmor products, from Velmor Money to Velmor Mortgage and
    beyond. Don’t know the password? No worries, you can reset in the next step.
  </FamilyIntroPage>
);
