/*
 * Builds the form for adding a debt by hand and returns its inputs together with the submit
 * function and the state that a submit button needs. The debt's kind decides which inputs are
 * shown and required, and whether an asset is created along with the loan. A submit sends one of
 * two mutations. After a success the form is finished; after a failure the errors go to the fields
 * or into an alert.
 */
import { DateTime } from 'luxon';
import { Input, useForm } from '~/component-library';
import { useOneAddition } from '~/graphql/useOneAddition';
import { LARGEST_VALUE_CENTS } from '~/models/netWorth/LARGEST_VALUE_CENTS';
import { type DebtKind, NonAssetBackedDebtTypeMap } from '~/models/netWorth/kinds';
import { createManualDebt } from '~/mutations/netWorth/createManualDebt';
import { addLoanWithAsset } from '../add/addLoanWithAsset';
import { AutoDetailsInputGroup, HomeDetailsInputGroup } from './assetInputGroups';
import { nameField, toFieldErrors } from './fields';
import { useFinishAdding } from './useFinishAdding';

interface Options {
  type: DebtKind;
  onDone: () => void;
  /** The debt's ID in the user's credit report, if the user adds the debt from there. */
  creditAccountUid?: string;
  /**
   * The suggested home or car from which the user opened this form. Once the user has added it
   * together with its loan, the suggestion is removed.
   */
  potentialAssetNodeId?: string | undefined;
  /** Amounts in cents; the date as MM/dd/yyyy. */
  initialValues?: {
    name: string;
    initialBalance: number | null;
    currentBalance: number | null;
    startDate: string | null;
  };
}

/**
 * These names equal the keys of the form's inputs, so that the backend's messages can appear next
 * to them.
 */
const SHOWN = [
  'name',
  'currentBalanceCents',
  'initialBalanceCents',
  'startDate',
  'apr',
  'assetValueCents',
  'propertyAddress',
];

export function useAddDebtForm({
  type,
  onDone,
  creditAccountUid,
  potentialAssetNodeId,
  initialValues,
}: Options) {
  // A credit card has no inputs for an original amount or a start date.
  const isLoan = type !== 'credit';
  // Every kind that is missing from this map counts as backed by an asset. A new kind without an
  // asset must therefore be added to the map.
  const hasAsset = !(type in NonAssetBackedDebtTypeMap);
  // For a debt without an asset, this is the home group, but it is then neither configured,
  // rendered nor submitted.
  const AssetGroup = type === 'auto' ? AutoDetailsInputGroup : HomeDetailsInputGroup;
  const finish = useFinishAdding(onDone);
  const addOne = useOneAddition();
  // `required` is the error message for an empty amount. With null instead, the input is optional
  // and may submit null.
  const amount = (required: string | null, initialValue?: number | null) =>
    Input.Text.Currency.config({
      required,
      initialValue,
      allowNull: !required,
      maximum: LARGEST_VALUE_CENTS,
    });

  // The asset group's configs come last in the inputs, so for a loan with an asset its required
  // value replaces the optional one above it. Declaring both keys for every kind lets the submit
  // handler read them in each case.
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: nameField(initialValues?.name),
      currentBalanceCents: amount('Current Balance is required', initialValues?.currentBalance),
      initialBalanceCents: amount(
        isLoan ? 'Original Amount is required' : null,
        initialValues?.initialBalance,
      ),
      startDate: Input.DatePicker.config({
        required: isLoan ? 'Start Date is required' : undefined,
        initialValue: initialValues?.startDate,
      }),
      apr: Input.Text.Decimal.config(),
      assetValueCents: amount(null),
      propertyAddress: Input.Address.config(),
      ...(hasAsset && AssetGroup.FormConfig()),
    },
    onSubmit: async ({ currentBalanceCents, assetValueCents, propertyAddress, ...rest }) => {
      // Stops a null balance with an error at its field, and narrows the type for the object
      // below.
      if (currentBalanceCents === null) return { currentBalanceCents: 'Invalid amount' };
      const debt = {
        ...rest,
        type,
        currentBalanceCents,
        creditAccountUid: creditAccountUid ?? null,
      };
      try {
        if (!hasAsset) await addOne('createManualDebt', debt, createManualDebt);
        else {
          // The group's `handleSubmit` throws if the value is null. Inside this try block, that
          // ends in an error message like a failed request.
          const asset = {
            ...AssetGroup.handleSubmit({ assetValueCents, propertyAddress }),
            currentAssetValueCents: assetValueCents,
            potentialAssetNodeId: potentialAssetNodeId ?? null,
          };
          await addLoanWithAsset({ ...debt, ...asset }, addOne);
        }
      } catch (error) {
        return toFieldErrors(error, SHOWN);
      }
      // The name is needed for the message that appears if the user has already left the form.
      return finish(debt.name);
    },
  });

  // Null marks an empty input. A name of only spaces is trimmed to an empty string and becomes
  // null, while an amount of 0 counts as filled. A home's address is not in the list, so a missing
  // one does not affect the result.
  const required = [
    values.name.trim() || null,
    values.currentBalanceCents,
    ...(isLoan ? [values.initialBalanceCents, values.startDate] : []),
    ...(hasAsset ? [values.assetValueCents] : []),
  ];
  return {
    handleSubmit,
    isSubmitting,
    areRequiredFieldsFilled: required.every((value) => value !== null),
    formNode: (
      <>
        <Input.Text label="Name" formProps={formProps.name} />
        <Input.Text.Currency
          label="Current Balance"
          placeholder="$0"
          formProps={formProps.currentBalanceCents}
        />
        {isLoan && (
          <Input.Text.Currency
            label="Original Amount"
            placeholder="$0"
            formProps={formProps.initialBalanceCents}
          />
        )}
        {isLoan && (
          <Input.DatePicker
            label="Start Date"
            placeholder="MM/DD/YYYY"
            maxDate={DateTime.now().toJSDate()}
            formProps={formProps.startDate}
          />
        )}
        <Input.Text.Decimal label="APR" placeholder="0.00%" formProps={formProps.apr} />
        {hasAsset && <AssetGroup formProps={formProps} />}
      </>
    ),
  };
}
