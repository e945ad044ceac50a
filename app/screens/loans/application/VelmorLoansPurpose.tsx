/*
 * Asks what the loan is for and keeps the choice in local state. “Continue” records the choice for
 * analytics and then passes it to `onContinue`. The list scrolls, while the button stays in a bar
 * at the bottom.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { LoanStepProps } from '~/models/offers/VelmorLoansFormState';
import { ChoiceList, type Choice } from './ChoiceList';
import { ContinueButton } from './ContinueButton';
import { FooterBar } from './FooterBar';
import { StepScreenWrapper } from './StepScreenWrapper';

/**
 * Shown in this order. The `value` identifies the row and is also what the application receives,
 * so changing a label is harmless to the data but changing a value is not.
 */
const PURPOSES: Choice[] = [
  { icon: 'arrowCircleDown', label: 'Debt Consolidation', value: 'debt_consolidation' },
  { icon: 'creditCard', label: 'Pay Off Credit Cards', value: 'pay_off_credit_cards' },
  { icon: 'bankBuilding', label: 'Pay Off Other Loans', value: 'pay_off_other_loans' },
  { icon: 'realEstate', label: 'Pay Down Mortgage', value: 'pay_down_mortgage' },
  { icon: 'home', label: 'Home Improvement', value: 'home_improvement' },
  { icon: 'mechanic', label: 'Home Repairs', value: 'home_repairs' },
  { icon: 'medicalStar', label: 'Medical Expenses', value: 'medical_expenses' },
  { icon: 'box', label: 'Business', value: 'business' },
  { icon: 'car', label: 'Auto', value: 'auto' },
  { icon: 'moneyBag', label: 'Other', value: 'other' },
];

export function VelmorLoansPurpose({ onContinue }: LoanStepProps<'loanPurpose'>) {
  const [loanPurpose, choose] = useState<string | null>(null);
  const submit = () => {
    // The button is already disabled without a choice. This check also narrows the type from
    // `string | null` to `string`.
    if (!loanPurpose) return;
    // Only the analytics event gets spaces: 'pay_off_credit_cards' is recorded as 'pay off credit
    // cards', while `onContinue` receives the value with its underscores.
    trackEvent('Velmor Loans Funnel Events', { reasonSelection: loanPurpose.replaceAll('_', ' ') });
    onContinue({ loanPurpose });
  };
  return (
    <StepScreenWrapper
      isScrollable
      title="What are you using your loan for?"
      body={<ChoiceList choices={PURPOSES} chosen={loanPurpose} onChoose={choose} />}
      footerBar={
        <FooterBar>
          <ContinueButton isDisabled={!loanPurpose} onPress={submit} />
        </FooterBar>
      }
    />
  );
}
