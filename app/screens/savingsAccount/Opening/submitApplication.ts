import { isValidVgsTokenUuid } from '~/components/identity/vaultToken';
import { requestOpenHYSA } from '~/mutations/savingsAccount/requestOpenHYSA';
import type { VaultCollector } from '~/platform/identityVault/types';
import { logger } from '~/utilities/logger/logger';
import type { HYSAOnboardingData } from './HYSAOnboardingProvider';

export function readApplicant({
  legalFirstName,
  legalLastName,
  dateOfBirth,
  address,
}: HYSAOnboardingData) {
  const [firstName, lastName] = [legalFirstName?.trim(), legalLastName?.trim()];
  if (!firstName || !lastName || !dateOfBirth || !address) return null;
  return {
    firstName,
    lastName,
    dateOfBirth,
    address: {
      addressLine1: address.street,
      city: address.city,
      state: address.state,
      postalCode: address.zip,
    },
  };
}

type Applicant = NonNullable<ReturnType<typeof readApplicant>>;

function fail(reason: string, context?: Record<string, unknown>): null {
  logger.error(reason, context);
  return null;
}

/**
 * Sends the application for a savings account. Returns null if that fails. The social security
 * number goes only to a third-party vault, and the backend receives a token for it.
 */
export async function submitApplication(collector: VaultCollector, applicant: Applicant) {
  try {
    const { status, data: aliases } = await collector.tokenize();
    const ssnToken = aliases.ssn;
    if (status !== 200 || !ssnToken) return fail('VGS tokenization failed', { status });
    if (!isValidVgsTokenUuid(ssnToken)) return fail('VGS token format invalid');

    const requestOpenHYSAStatus = (await requestOpenHYSA({ ...applicant, ssnToken })).data
      ?.requestOpenHYSA?.status;
    return requestOpenHYSAStatus
      ? { ssnToken, requestOpenHYSAStatus }
      : fail('HYSA open request returned invalid response');
  } catch (error) {
    // Logs only the error's name, because its message and its request may contain the user's input.
    return fail('HYSA SSN submission error', {
      errorName: error instanceof Error ? error.name : typeof error,
    });
  }
}
