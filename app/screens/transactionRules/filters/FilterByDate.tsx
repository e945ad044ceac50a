/*
 * Edits the criterion that a transaction was posted after a given day. The chosen date becomes a
 * range with an excluded start and no upper limit, used for both the preview and the stored rule.
 */
import { Input, useForm } from '~/component-library';
import type { RuleRange } from '~/models/transactionRules/RuleState';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { type EditorProps, FilterEditor } from './FilterEditor';

/** Stores only the day, because a time could become another day in another time zone. */
const toFilter = (date: string): RuleRange => ({
  min: { value: date.slice(0, 10), inclusive: false },
  max: { value: 'Infinity', inclusive: false },
});

export function FilterByDate({ onDone }: EditorProps) {
  const { setDateFilter } = useTransactionRulesState();
  // The field starts empty. Until a date is chosen, the draft is an empty object, which overrides
  // nothing, so the preview keeps using the stored filters. A choice is complete at once, hence no
  // preview delay.
  const { formProps, values, handleSubmit } = useForm({
    inputs: { date: Input.Date.config({ required: 'Start Date is required' }) },
    onSubmit: ({ date }) => {
      setDateFilter(toFilter(date));
      onDone();
    },
  });
  return (
    <FilterEditor
      draft={values.date ? { date: toFilter(values.date) } : {}}
      delayMs={0}
      onDone={() => void handleSubmit()}
    >
      <Input.Date formProps={formProps.date} label="Posted date is after" allowFutureDates />
    </FilterEditor>
  );
}
