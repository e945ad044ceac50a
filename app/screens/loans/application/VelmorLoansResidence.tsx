/*
 * Asks whether the user owns or rents. The choice is kept in local state until “Continue” records
 * it and passes it to `onContinue`.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { LoanStepProps } from '~/models/offers/VelmorLoansFormState';
import { ChoiceList, type Choice } from './ChoiceList';
import { ContinueButton } from './ContinueButton';
import { StepScreenWrapper } from './StepScreenWrapper';

/**
 * The `value` goes unchanged to both the analytics event and the application.
 */
const RESIDENCES: Choice[] = [
  { icon: 'house', label: 'I own', value: 'own' },
  { icon: 'realEstate', label: 'I own and have a mortgage', value: 'mortgage' },
  { icon: 'key', label: 'I rent', value: 'rent' },
];

export function VelmorLoansResidence({ onContinue }: LoanStepProps<'residenceStatus'>) {
  // Starts as null, so no row is preselected and the user has to choose.
  const [residenceStatus, choose] = useState<string | null>(null);
  const submit = () => {
    // Also narrows the type for `onContinue`, which takes no null here.
    if (!residenceStatus) return;
    trackEvent('Velmor Loans Residence Status Selected', { residenceStatus });
    onContinue({ residenceStatus });
  };
  return (
    <StepScreenWrapper
      title="Do you own or rent your current residence?"
      body={<ChoiceList choices={RESIDENCES} chosen={residenceStatus} onChoose={choose} />}
      footer={<ContinueButton isDisabled={!residenceStatus} onPress={submit} />}
    />
  );
}
