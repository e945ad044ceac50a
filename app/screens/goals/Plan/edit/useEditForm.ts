/*
 * Holds the state of the form for editing a savings goal, validates it and saves it. `base`
 * contains the values last known to be saved and supplies the initial value of each input, while
 * `isOpen` and `isCustom` follow the two radio inputs and change the rules for the fields that
 * depend on them. A submit merges the entered values into `base` and passes the result to `save`,
 * which calls the mutation and reports the outcome in a toast. `base` moves forward and `onSaved`
 * runs only if `save` returns true.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Input, useForm } from '~/component-library';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import {
  LARGEST_GOAL_TARGET_CENTS,
  SMALLEST_GOAL_TARGET_CENTS,
} from '~/models/goals/goalConstants';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { validateMinimumSourceBalanceCents } from '~/models/goals/minimumSourceBalance';
import {
  formatSavingsConfig,
  SAVINGS_RISK_OPTIONS,
  TRANSFER_CADENCE_OPTIONS,
} from '~/models/goals/savingsConfig';
import { editSavingsGoal } from '~/mutations/goals/editSavingsGoal';
import { debounceLeading } from '~/utilities/timing/debounceLeading';
import { equalByValue } from '~/utilities/values/equalByValue';
import { FIELDS_REFUSE } from './askBeforeLeaving';
import { formatFormValues, type EditValues } from './editValues';

/**
 * `as const` keeps each `value` as a literal type, so the options can be checked against the
 * values that `savingsMethod` allows.
 */
const METHODS = [
  {
    title: 'Smart Savings',
    value: 'AutomatedSavings',
    label: 'Autopilot transfers small amounts to your goal every few days.',
  },
  {
    title: 'Custom Savings',
    value: 'CustomSavings',
    label: 'Choose how much and how often you’d like to transfer savings into your goal.',
  },
] as const;

const GOAL_TYPES = [
  {
    title: 'Open Goal',
    value: 'open',
    label: 'A goal with no savings target amount. Great for getting started on your savings.',
  },
  {
    title: 'Target Goal',
    value: 'target',
    label: 'A goal with a target amount to save and a completion date.',
  },
] as const;

/**
 * Used for an empty name and for one made of spaces, so both give the same message.
 */
const NAME_REQUIRED = 'Goal name is required';

/** If the user taps "Save" twice in a row, shows the warning only once. */
const warnAboutInvalidFields = debounceLeading(
  () => showGoalsToast({ variant: 'warning', description: FIELDS_REFUSE }),
  1000,
);

/**
 * Resolves to true only if the mutation returned data. Errors are caught here, so the caller has
 * to check the result but needs no `catch`.
 */
async function save(goal: SavingsGoal, base: EditValues, values: EditValues): Promise<boolean> {
  // For an open goal, the total and the date are sent as null, whatever the hidden fields still
  // contain.
  const hasTarget = values.targetGoalType === 'target';
  // A paused goal resumes only if its savings method has changed. After a mere change of name,
  // `pause` is left out of the request altogether.
  const shouldResume = Boolean(goal.pausedAt) && values.savingsMethod !== base.savingsMethod;
  try {
    const { data } = await editSavingsGoal({
      goal,
      name: values.goalName,
      totalCentsToSave: hasTarget ? values.totalCentsToSave : null,
      desiredAchievedDate: hasTarget ? DateTime.fromISO(values.targetCompletionDate) : null,
      config: formatSavingsConfig(values),
      ...(shouldResume && { pause: false }),
    });
    // In demo mode, nothing is saved and `data` is missing.
    if (!data) return false;
  } catch {
    // Reached when the mutation rejects, and also when building its arguments throws, since both
    // happen inside the `try`.
    showGoalsToast({ variant: 'warning', description: 'Error updating goal' });
    return false;
  }
  showGoalsToast({
    variant: 'success',
    description: shouldResume
      ? "We've updated your goal and will resume deposits with your new savings method."
      : "We've updated your goal.",
  });
  return true;
}

/** Does not validate fields that the chosen goal type or savings method hides. */
export function useEditForm(goal: SavingsGoal, initialValues: EditValues, onSaved: () => void) {
  // Serves two purposes: it is what `isClean` compares with, and it fills in for fields that are
  // null on submit.
  const [base, setBase] = useState(initialValues);
  // Kept outside `form` because the input rules below need it while `form` is still being created.
  // The same holds for `isCustom`.
  const [isOpen, setIsOpen] = useState(base.targetGoalType === 'open');
  const [isCustom, setIsCustom] = useState(base.savingsMethod === 'CustomSavings');

  // Reads `form`, which is declared further down, so it must not run before `useForm` has
  // returned. With the automated method it passes null, so that an amount left in the hidden
  // monthly field does not affect the result.
  const checkMinimumBalance = (minSourceBalanceCents: number): string | null =>
    validateMinimumSourceBalanceCents({
      minSourceBalanceCents,
      monthlySavingsCents: isCustom ? form.values.monthlySavingsCents : null,
    });

  const form = useForm({
    inputs: {
      goalName: Input.Text.config({
        required: NAME_REQUIRED,
        initialValue: base.goalName,
        // Refuses a name such as three spaces, which `trim` reduces to an empty string.
        extraValidate: (name) => !name.trim() && NAME_REQUIRED,
      }),
      targetGoalType: Input.Radio.config<EditValues['targetGoalType']>({
        options: GOAL_TYPES,
        initialValue: base.targetGoalType,
        // The next render builds new rules: an open goal may have a null total and no date, while
        // a target goal needs both.
        onChange: (type) => setIsOpen(type === 'open'),
      }),
      totalCentsToSave: Input.Text.Currency.config({
        initialValue: base.totalCentsToSave,
        ...(isOpen
          ? { allowNull: true }
          : {
              required: 'Goal total is required',
              minimum: SMALLEST_GOAL_TARGET_CENTS,
              maximum: LARGEST_GOAL_TARGET_CENTS,
            }),
      }),
      targetCompletionDate: Input.Date.config({
        required: isOpen ? null : 'Must select a target completion date',
        initialValue: base.targetCompletionDate,
        minDate: DateTime.now().toISODate(),
      }),
      savingsMethod: Input.Radio.config<EditValues['savingsMethod']>({
        options: METHODS,
        initialValue: base.savingsMethod,
        // Makes the monthly amount required for the custom method and optional for the automated
        // one.
        onChange: (method) => setIsCustom(method === 'CustomSavings'),
      }),
      monthlySavingsCents: Input.Text.Currency.config({
        initialValue: base.monthlySavingsCents,
        ...(isCustom ? { required: 'Monthly savings is required' } : { allowNull: true }),
      }),
      customsSavingsFrequency: Input.Select.config<EditValues['customsSavingsFrequency']>({
        options: TRANSFER_CADENCE_OPTIONS,
        initialValue: base.customsSavingsFrequency,
      }),
      automatedRiskTolerance: Input.Select.config<EditValues['automatedRiskTolerance']>({
        options: SAVINGS_RISK_OPTIONS,
        initialValue: base.automatedRiskTolerance,
      }),
      minSourceBalanceCents: Input.Text.Currency.config({
        required: 'Minimum source balance is required',
        initialValue: base.minSourceBalanceCents,
        extraValidate: checkMinimumBalance,
      }),
    },
    onRefused: warnAboutInvalidFields,
    async onSubmit(submitted) {
      Keyboard.dismiss();
      // A null field falls back to `base`: with 50_000 cents saved and null submitted for the
      // monthly amount, 50_000 is kept.
      const values = formatFormValues(base, submitted);
      // Applies to the custom method only, so a 0 left in the hidden field does not block a save
      // with the automated method.
      if (values.savingsMethod === 'CustomSavings' && values.monthlySavingsCents === 0) {
        showGoalsToast({
          variant: 'warning',
          description: 'Please select a Monthly Savings Value greater than $0.',
        });
      } else if (await save(goal, base, values)) {
        // The saved values become the new reference for `isClean`. After a failed save this line
        // is skipped, so the edits still count as unsaved and the screen stays open.
        setBase(values);
        onSaved();
      }
    },
  });

  // Uses the same merge as a submit, so a field cleared to null counts as unchanged: saving it
  // would keep the old value too.
  const currentValues = formatFormValues(base, form.values);
  return {
    ...form,
    currentValues,
    isOpen,
    isCustom,
    isClean: form.isSubmitting || equalByValue(currentValues, base),
  };
}

/**
 * Derived from the hook, so components that receive the form follow any change to what it returns.
 */
export type EditForm = ReturnType<typeof useEditForm>;
