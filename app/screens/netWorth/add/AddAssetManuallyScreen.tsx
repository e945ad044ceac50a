/*
 * Creates an asset from values that the user types in. The form checks the single fields, and the
 * submit handler then checks the purchase price against its date, sends the mutation and finishes
 * the flow. Problems come back from the handler as messages keyed by field, which the form can
 * show next to its inputs.
 */
import { DateTime } from 'luxon';
import { Input, useForm } from '~/component-library';
import { useOneAddition } from '~/graphql/useOneAddition';
import { LARGEST_VALUE_CENTS } from '~/models/netWorth/LARGEST_VALUE_CENTS';
import { mapAddressToPropertyAddress } from '~/models/netWorth/addresses';
import type { AssetKind } from '~/models/netWorth/kinds';
import { createAsset } from '~/mutations/netWorth/createAsset';
import { HomeDetailsInputGroup } from '../forms/assetInputGroups';
import { nameField, toFieldErrors } from '../forms/fields';
import { useFinishAdding } from '../forms/useFinishAdding';
import { ManualEntryPage } from './ManualEntryPage';

interface Props {
  label: string;
  type: AssetKind;
  potentialAssetNodeId?: string | undefined;
  onDone: () => void;
}

export function AddAssetManuallyScreen({ label, type, potentialAssetNodeId, onDone }: Props) {
  // The kind 'other' has no telling label of its own, so the page calls it "Asset".
  const word = type === 'other' ? 'Asset' : label;
  const finish = useFinishAdding(onDone);
  const addOne = useOneAddition();
  // All kinds share one set of inputs. `propertyAddress` is therefore part of the values even when
  // its input is not shown, which happens for every kind except 'property'.
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: nameField(),
      currentValueCents: Input.Text.Currency.config({
        required: 'Current Value is required',
        maximum: LARGEST_VALUE_CENTS,
      }),
      originalValueCents: Input.Text.Currency.config({
        allowNull: true,
        maximum: LARGEST_VALUE_CENTS,
      }),
      purchaseDate: Input.DatePicker.config(),
      propertyAddress: Input.Address.config(),
    },
    // The price is compared with null and not tested for truth, so a price of 0 needs a date too.
    // A date without a price is accepted. Returning here happens before anything is sent.
    onSubmit: async (values) => {
      // The asset's value history shows the purchase price on the purchase date, so a price needs a
      // date.
      if (values.originalValueCents !== null && !values.purchaseDate)
        return { purchaseDate: 'Add the date of this purchase' };
      // The order matters: the mapped address comes after the spread and replaces the raw form
      // value. An absent `potentialAssetNodeId` is sent as an explicit null.
      const input = {
        ...values,
        type,
        propertyAddress: mapAddressToPropertyAddress(values.propertyAddress),
        potentialAssetNodeId: potentialAssetNodeId ?? null,
      };
      try {
        await addOne('createAsset', input, createAsset);
      } catch (error) {
        // The names of the form's fields are passed along so that the error can be matched to
        // them. Returning skips `finish`, and the user stays on the form with the entered values.
        return toFieldErrors(error, Object.keys(values));
      }
      // Placed outside the `try`, so a problem while finishing is not presented as a failed
      // creation.
      return finish(values.name);
    },
  });
  return (
    <ManualEntryPage {...{ word, isSubmitting }} onSubmit={() => void handleSubmit()}>
      <Input.Text label="Name" formProps={formProps.name} />
      <Input.Text.Currency
        label="Current Value"
        placeholder="$0"
        formProps={formProps.currentValueCents}
      />
      <Input.Text.Currency
        label="Purchase Price"
        placeholder="Optional"
        formProps={formProps.originalValueCents}
      />
      <Input.DatePicker
        label="Purchase Date"
        placeholder="Optional"
        maxDate={DateTime.now().toJSDate()}
        formProps={formProps.purchaseDate}
      />
      {type === 'property' && (
        <HomeDetailsInputGroup formProps={formProps} includeEstimatedValue={false} />
      )}
    </ManualEntryPage>
  );
}
