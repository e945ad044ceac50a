import { requestJson } from './requestJson';

/** The status "validation-error" comes with a text for the user; any other one passes. */
export const validateSSOCreateAccountForm = (person: {
  email: string;
  firstName: string;
  lastName: string;
}): Promise<{ status: string; message?: string }> => requestJson('auth/sso/validate-form', person);
