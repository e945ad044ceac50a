/*
 * Lets the user choose how far a rule's transactions are ignored. The options are fixed, so
 * nothing has to load, and the choice reaches the shared rule through the frame's "Done" button.
 */
import { useState } from 'react';
import { ContentRowSelectable } from '~/component-library';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from '../filters/FilterEditor';
import { UpdateFrame } from './UpdateFrame';

/**
 * `as const` keeps the values as the literals 'budget' and 'everything', which lets them be passed
 * to `setChosen` without a cast.
 */
const CHOICES = [
  {
    value: 'budget',
    label: 'Ignore from Budgets',
    description: 'Transactions will remain in spend, but will be excluded from your budgets.',
  },
  {
    value: 'everything',
    label: 'Ignore from Everything',
    description: 'Transactions will be ignored from all spend and charts.',
  },
] as const;

export function IgnoreScreen({ onDone }: EditorProps) {
  const { updates, setIgnoreUpdate } = useTransactionRulesState();
  // "Done" is enabled even before a choice is made. Pressing it then writes the old value back
  // unchanged.
  const [chosen, setChosen] = useState(updates.ignoredFrom);
  return (
    <UpdateFrame saveChoice={() => setIgnoreUpdate(chosen)} onDone={onDone}>
      {CHOICES.map(({ value, label, description }) => (
        <ContentRowSelectable
          key={value}
          input="radio"
          label={label}
          description={{ text: description, numberOfLines: 3 }}
          border
          formProps={{ selected: value === chosen, onPress: () => setChosen(value) }}
        />
      ))}
    </UpdateFrame>
  );
}
