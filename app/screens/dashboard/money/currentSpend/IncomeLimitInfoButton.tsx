/*
 * Puts an info button over the top right corner of the spending card and opens an alert that
 * explains how the difference is calculated. The budget flag picks one set of words for both the
 * title and the message.
 */
import { Icon, Pressable } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * The title uses `subject`, the sentence `noun` and the formula `name`. So for income the title
 * says “spend to income”, while the sentence says “monthly average income”.
 */
const WORDS = {
  budget: { subject: 'budget', noun: 'budget', name: 'Monthly Budget' },
  income: { subject: 'income', noun: 'average income', name: 'Avg Income' },
};

export function IncomeLimitInfoButton({ hasBudgetPlan }: { hasBudgetPlan: boolean }) {
  const { subject, noun, name } = WORDS[hasBudgetPlan ? 'budget' : 'income'];
  const explain = () =>
    void showAlert({
      title: `How is my spend to ${subject} difference calculated?`,
      message: `We take your monthly ${noun} and subtract your total spending so far this month to get the difference.\n\n${name} - Total Spending = Difference`,
      buttons: [{ text: 'Got it', variant: 'primary', closeOnPress: true }],
    });
  // hitSlop adds 12 on each side, which extends the touch area of the 24 px icon to 48 by 48.
  return (
    <Pressable
      position="absolute"
      top={24}
      right={24}
      hitSlop={12}
      accessibilityRole="button"
      accessibilityLabel="Information on spending calculations"
      accessibilityHint="Opens a dialog explaining how we calculate the difference between your spending and your budget or average income"
      onPress={explain}
    >
      <Icon name="info" size={24} color="qz-color-icon-subtle" />
    </Pressable>
  );
}
