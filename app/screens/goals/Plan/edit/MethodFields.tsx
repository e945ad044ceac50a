/*
 * Renders the part of a goal's edit form that depends on the savings method, and can fill it in
 * from a calculator. Custom saving shows an amount and a frequency, automated saving shows a pace.
 * The calculator opens as a modal with the form's current values, and its result is written back
 * into the form, not sent to the service.
 */
import { Input, Link } from '~/component-library';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { EditForm } from './useEditForm';

/**
 * The route is chosen once and reused for closing, so the handler closes the same calculator that
 * was opened even if the form has changed since.
 */
function openCalculator({ isCustom, currentValues, updateValues }: EditForm): void {
  const route = isCustom
    ? Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator
    : Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator;
  void openModal(route, {
    flow: 'edit',
    totalCentsToSave: currentValues.totalCentsToSave,
    initialRisk: currentValues.automatedRiskTolerance,
    // Only the amount and, if present, the risk tolerance are taken over. A custom plan has no
    // riskTolerance in its settings; the spread then adds nothing and the form keeps its pace. The
    // transfer cadence in the result is ignored, so the frequency chosen in the form stays.
    onContinue({ savingsGoalTypeDetail: { config, minSavingsCents } }) {
      updateValues({
        monthlySavingsCents: minSavingsCents,
        ...('riskTolerance' in config.settings && {
          automatedRiskTolerance: config.settings.riskTolerance,
        }),
      });
      void closeAppModal(route);
    },
  });
}

/**
 * Both variants edit the same form object, so values of the hidden fields are not lost by this
 * component when the method changes.
 */
export function MethodFields({ form, hasCalculator }: { form: EditForm; hasCalculator: boolean }) {
  const { formProps, isCustom } = form;
  return (
    <>
      <Input.Radio
        formProps={formProps.savingsMethod}
        label="Savings Method"
        verticalAlign="top"
        size="small"
      />
      {isCustom ? (
        <>
          <Input.Text.Currency formProps={formProps.monthlySavingsCents} label="Monthly Savings" />
          <Input.Select
            formProps={formProps.customsSavingsFrequency}
            label="Transfer Frequency"
            title="Transfer Frequency"
            disableClearingOfField
          />
        </>
      ) : (
        <Input.Select
          formProps={formProps.automatedRiskTolerance}
          label="Savings Pace"
          title="Savings Pace"
          disableClearingOfField
        />
      )}
      {hasCalculator && (
        <Link alignSelf="flex-start" label="Help me choose" onPress={() => openCalculator(form)} />
      )}
      <Input.Text.Currency
        formProps={formProps.minSourceBalanceCents}
        label="Minimum Checking Balance"
      />
    </>
  );
}
