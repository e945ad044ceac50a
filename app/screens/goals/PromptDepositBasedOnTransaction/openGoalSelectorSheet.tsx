/*
 * Opens a modal in which the user picks one of several goals, and reports the id of the picked
 * goal to the caller. Each goal becomes an option with its name, icon and saved balance.
 */
import { Icon } from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Options {
  goals: readonly SavingsGoal[];
  selectedId: number;
  onSelect: (goalId: number) => void;
}

export function openGoalSelectorSheet({ goals, selectedId, onSelect }: Options): void {
  const options = goals.map(({ id, name, template, currentCentsSaved }) => ({
    value: id,
    label: name,
    icon: <Icon {...getIconPropsOrDefault(template)} />,
    description: `${formatCurrencyForGoal(currentCentsSaved)} balance`,
  }));
  // If `selectedId` is not in the list, as with a goal without a target that the caller filtered
  // out, the first option is preselected.
  void openModal(Route.AppModal_Select, {
    title: 'Which Goal are you saving for?',
    options,
    selected: options.find(({ value }) => value === selectedId) ?? options[0],
    selectedColor: 'purpleBright600',
    // The caller compares ids with `===`, so it must receive a number.
    onChange: (value) => onSelect(Number(value)),
  });
}
