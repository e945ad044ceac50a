import { requestJson } from './requestJson';

/**
 * The status "validation-error" comes with a message for the user. Any other status means that the
 * form is valid.
 */
export const validateSSOCreateAccountForm = (person: {
  email: string;
  firstName: string;
  lastName: string;
}): Promise<{ status: string; message?: string }> => requestJson('auth/sso/validate-form', person);
