/*
 * Renders the secondary button that starts a budget, with a default label that callers can replace
 * through `label`.
 */
import { Button } from '~/component-library';

export const getCreateBudgetButtonLabel = (): string => 'Start a Budget';

interface Props {
  label?: string | undefined;
  onPress: () => void;
}

export const ManageBudgetRevampStartBudgetButton = ({
  label = getCreateBudgetButtonLabel(),
  onPress,
}: Props) => <Button variant="secondary" iconLeft="add" label={label} onPress={onPress} />;
