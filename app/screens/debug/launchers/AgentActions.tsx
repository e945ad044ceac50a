/*
 * Opens the agent phone onboarding from the debug menu. The user's number is loaded first, because
 * the modal takes it as a parameter. Then the modal opens and the menu closes.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { leaveMenu } from '../blocks/leaveMenu';
import { DebugUserPhoneDocument } from './launchers.generated';

async function openPhoneNumberOnboarding(): Promise<void> {
  const { data } = await executeGraphQLQuery(DebugUserPhoneDocument);
  const phoneNumber = data?.viewer?.mobile_phone_number;
  // Without a number, the spread adds nothing, so `phoneNumber` is absent rather than null. The
  // promise is not awaited, so the menu starts to close at once.
  void openModal(Route.AppModal_AgentPhoneNumberOnboarding, {
    onContinue: () => undefined,
    ...(phoneNumber && { phoneNumber }),
  });
  await leaveMenu();
}

export function AgentActions() {
  const [isLoading, run] = useBusy();
  return (
    <DebugActions>
      <DebugActionButton
        label="Enter Agent Phone Onboarding"
        isLoading={isLoading}
        onPress={() => void run(openPhoneNumberOnboarding)}
      />
    </DebugActions>
  );
}
