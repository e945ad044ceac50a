/*
 * Loads the user's phone details and shows a loader until they arrive, then renders the form for
 * changing the number. Both cancelling and completing lead back to the parent.
 */
import { ScreenLoader } from '~/component-library';
import { useQueryOnReturn } from '../useQueryOnReturn';
import { ChangePhoneDocument } from './ChangePhone.generated';
import { ChangePhoneNumberForm, type PhoneFlow } from './ChangePhoneNumberForm';
import { formatPhone } from './formatPhone';

interface Props extends PhoneFlow {
  initialPhoneNumber: string | undefined;
  returnToParent: () => void;
}

export function ChangePhoneNumberScreen({
  initialPhoneNumber,
  onCompleted,
  returnToParent,
  ...flow
}: Props) {
  const { data } = useQueryOnReturn({ query: ChangePhoneDocument, isEssential: true });
  const viewer = data?.viewer;
  if (!viewer) return <ScreenLoader loading />;
  // An empty number on the server hides `initialPhoneNumber`; otherwise that initial value,
  // formatted, is what the form starts with.
  return (
    <ChangePhoneNumberForm
      {...flow}
      storedNumber={viewer.mobile_phone_number === '' ? undefined : formatPhone(initialPhoneNumber)}
      didVerifyMobilePhone={viewer.didVerifyMobilePhone}
      onCancel={returnToParent}
      onCompleted={(number) => {
        // The parent receives the number before the flow closes.
        onCompleted(number);
        returnToParent();
      }}
    />
  );
}
