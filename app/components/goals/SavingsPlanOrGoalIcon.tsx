/*
 * Shows the icon of the goal template behind a savings plan. Each step from the plan to the
 * template may be missing, and then `getIconPropsOrDefault` supplies the piggy bank.
 */
import { type ColorName, IconContained } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getIconPropsOrDefault } from './getIconPropsOrDefault';
import { SavingsPlanIconFragmentDoc } from './SavingsPlanIcon.generated';

interface Props {
  savingsPlanFragment: FragmentType<typeof SavingsPlanIconFragmentDoc> | null | undefined;
  size?: number | undefined;
  color?: ColorName | undefined;
  containerColor?: ColorName | undefined;
}

export function SavingsPlanOrGoalIcon({
  savingsPlanFragment,
  size = 32,
  color = 'qz-color-icon-alwaysDark',
  containerColor,
}: Props) {
  const plan = getFragment(SavingsPlanIconFragmentDoc, savingsPlanFragment);
  // Takes only the name. The color in the result is left out because this component has its own
  // `color` prop with a different default.
  const { name } = getIconPropsOrDefault(plan?.destinationAccount?.financialGoal?.template);
  return <IconContained name={name} size={size} color={color} containerColor={containerColor} />;
}
