/*
 * Introduces the bills part of the budget setup with two screens that hold no state of their own.
 * The first highlights the bills row among the chosen amounts, and the second explains which
 * expenses belong in this budget. Both leave navigation to their caller: the footer button only
 * calls `onContinue`.
 */
import { Card, CardSectionHeader, ContentRow, Pictogram } from '~/component-library';
import { BudgetWorkflowInterstitial } from '../frame/BudgetWorkflowInterstitial';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, type StepProps } from '../frame/footerControls';

export const BudgetWorkflowInterstitialBills = ({ onContinue }: StepProps) => (
  <BudgetWorkflowInterstitial
    headingText="Great! Next is Bills & Utilities."
    highlightedRow="bills"
    footer={<ContinueButton onPress={onContinue} />}
  />
);

/**
 * Builds the label as an object instead of a plain string, so that each recommendation carries a
 * limit of two lines along with its text.
 */
const inLines = (text: string) => ({ text, numberOfLines: 2 });

export const BudgetWorkflowBillsAndUtils = ({ onContinue }: StepProps) => (
  <BudgetWorkFlowTemplate
    icon={<Pictogram name="budgeting" />}
    headingText="What are Bills & Utilities?"
    paragraphText="On the next few screens, you’ll confirm the fixed recurring expenses you want to include in your Bills & Utilities budget."
    footer={<ContinueButton onPress={onContinue} />}
  >
    <Card
      mh={3}
      mb={2}
      variant="secondary"
      sectionHeader={<CardSectionHeader label="We recommend including expenses that:" />}
    >
      <ContentRow icon="moneyStack" label={inLines('Are predictable in their cost')} border />
      <ContentRow icon="sync" label={inLines('Occur on a consistent schedule')} border />
      <ContentRow icon="house" label={inLines('You consider a required living expense')} />
    </Card>
  </BudgetWorkFlowTemplate>
);
