/*
 * Sends a loan application and turns its result into navigation. The handler builds the input from
 * the earlier form state and the identity fields, opens the loading notice, then sends the
 * request. While `isRunning` is set, the system back action is blocked and the time limit counts.
 */
import { useState } from 'react';
import { submitVelmorLoansLead } from '~/mutations/loans/submitVelmorLoansLead';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { logger } from '~/utilities/logger/logger';
import { useTimeout } from '~/utilities/react/useTimeout';
import { removeNonNumericCharacters } from '~/utilities/text/removeNonNumericCharacters';
import { showLoadingNotice, TIME_LIMIT_MS } from './loadingNotice';
import type { SubmitProps } from './SubmitProps';

interface Identity {
  ssn: string;
  dob: string;
  phoneNumber: string;
}

/**
 * Returns a function that sends the loan application. The fields of `Identity` are only sent, and
 * never stored on the phone.
 */
export function useLeadSubmission({ formState, ...outcomes }: SubmitProps) {
  const [isRunning, setIsRunning] = useState(false);
  // The delay is null while nothing is running, so the limit starts with the request and not when
  // the screen opens.
  useTimeout(() => outcomes.navigateToVelmorLoansError({}), isRunning ? TIME_LIMIT_MS : null);
  useBlockSystemBack(isRunning);

  return async function handleSubmitMutation({ ssn, dob, phoneNumber }: Identity): Promise<void> {
    const input = {
      firstName: formState.firstName,
      lastName: formState.lastName,
      email: formState.emailAddress,
      propertyAddress: formState.address,
      residenceStatus: formState.residenceStatus,
      ssn: removeNonNumericCharacters(ssn),
      dob,
      annualIncome: formState.annualIncome,
      phoneNumber,
      employmentStatus: formState.employmentStatus,
      loanPurpose: formState.loanPurpose,
      consentedToVelmorLoansDisclosures: true,
    };
    // Waits until the notice is open. If the response came first, nothing would close the notice
    // afterwards.
    await showLoadingNotice();
    // Set only after the notice is open, so the time spent opening it does not count towards the
    // limit.
    setIsRunning(true);
    try {
      const { data } = await submitVelmorLoansLead(input);
      // An answer without data yields an undefined status, which ends in the error branch below.
      const { status, offers } = data?.submitVelmorLoansLead?.velmorLoansLead ?? {};
      // Being prequalified is not enough: without offers there is nothing to list, so that answer
      // goes to the error screen together with its status.
      if (status === 'prequalified' && offers) outcomes.navigateToVelmorLoansOffers({ offers });
      else if (status === 'ineligible') outcomes.navigateToVelmorLoansNoOffers();
      else outcomes.navigateToVelmorLoansError({ leadStatus: status });
    } catch (error) {
      logger.error('Failed to submit Velmor Loans lead', { error });
      outcomes.navigateToVelmorLoansError({});
    } finally {
      // Runs on success and failure alike; otherwise the back action would stay blocked.
      setIsRunning(false);
    }
  };
}
