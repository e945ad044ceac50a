import { createMutation } from '~/graphql/createMutation';
import { VerifyPhoneNumberConfirmDocument } from './VerifyPhoneNumberConfirm.generated';

export const verifyPhoneNumberConfirm = createMutation(() => VerifyPhoneNumberConfirmDocument);
