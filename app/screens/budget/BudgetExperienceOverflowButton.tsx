/*
 * Shows the three-dot icon button that opens the budget's overflow menu as a modal; the press does
 * not wait for `openModal` to finish.
 */
import { Icon, Pressable } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const BudgetExperienceOverflowButton = () => (
  <Pressable
    mr={1}
    hitSlop={12}
    accessibilityLabel="Budget options"
    onPress={() => void openModal(Route.AppModal_BudgetExperienceOverflowMenu)}
  >
    <Icon name="moreHoriz" />
  </Pressable>
);
