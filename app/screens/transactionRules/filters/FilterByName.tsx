/*
 * Edits the name criterion of a rule, either as a text to contain or as an exact name picked from
 * a search. The name and the operator live in the form, and the ids of the merchant in separate
 * state. Each render combines them into one draft, which feeds the preview and is stored on
 * submit.
 */
import { useState } from 'react';
import { Input, useForm } from '~/component-library';
import type { RuleFilter } from '~/models/transactionRules/RuleState';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { type EditorProps, FilterEditor } from './FilterEditor';
import { NameSearch } from './NameSearch';
import type { PickedName } from './useTransactionNameSearchTermResults';

const OPERATORS = [
  { value: 'LIKE', label: 'Contains' },
  { value: 'EQ', label: 'Exactly Matches' },
] as const;

const TITLE = 'If the transaction name';
const REQUIRED = 'Please enter a transaction name';

export function FilterByName({ onDone }: EditorProps) {
  const { filter, setRule } = useTransactionRulesState();
  // Outlives a change of operator: after a switch to "Contains" and back, the merchant still
  // applies, unless the text was edited in between.
  const [serviceIds, setServiceIds] = useState(filter.services.val);
  const { formProps, values, handleSubmit } = useForm({
    inputs: {
      op: Input.Select.config({
        options: OPERATORS,
        required: 'must select an operator',
        initialValue: filter.name.op ?? 'LIKE',
      }),
      name: Input.Text.config({
        required: REQUIRED,
        // Avoids an error message if the user chooses "Contains" or "Exactly Matches" before
        // entering a name.
        validateOnBlur: false,
        initialValue: filter.name.val,
        maxLength: TRANSACTION_CUSTOM_NAME_MAX_LENGTH,
        // Spaces alone count as no name, because the draft trims them away and would store null.
        extraValidate: (name) => !name.trim() && REQUIRED,
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    // `draft` is declared further down, but this runs only after the render has set it. The name
    // and the merchant are written in one update, so the rule cannot hold one without the other.
    onSubmit: (): void => {
      setRule((rule) => ({ ...rule, filter: { ...rule.filter, ...draft } }));
      onDone();
    },
  });
  const op = values.op ?? 'LIKE';
  // A rule with "Exactly Matches" also checks the merchant of the selected name. A rule with
  // "Contains" must match other merchants, too.
  const draft: Partial<RuleFilter> = {
    name: { val: values.name.trim() || null, op },
    services: { val: op === 'EQ' ? serviceIds : null },
  };

  // Null means that the search was cleared. A name without a merchant must reset the ids too, or
  // those of the previous pick would stay attached to it.
  const pick = (result: PickedName | null): void => {
    formProps.name.onChange(result?.name ?? '');
    setServiceIds(result?.service ? [result.service.id] : null);
  };

  return (
    <FilterEditor draft={draft} delayMs={250} onDone={() => void handleSubmit()}>
      <Input.Select formProps={formProps.op} label={TITLE} title={TITLE} />
      {op === 'EQ' ? (
        <NameSearch initialText={values.name} error={formProps.name.error} onAutoComplete={pick} />
      ) : (
        <Input.Text
          formProps={formProps.name}
          accessibilityLabel="transaction name"
          placeholder="(ex. Netflix)"
          autoFocus
          returnKeyType="done"
          onUpdate={() => setServiceIds(null)}
        />
      )}
    </FilterEditor>
  );
}
