/*
 * Shows a switch that decides whether a credit card counts with its minimum due, and an info
 * button that explains the choice.
 */
import { ContentRow, Switch } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { setUseMinimumDue } from '~/mutations/recurring/setUseMinimumDue';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { explain } from './explain';

interface Props {
  subscriptionId: string;
  minimumDue: { amount: number; source: string };
  isChosen: boolean;
}

export function MinimumDueRow({ subscriptionId, minimumDue: { amount, source }, isChosen }: Props) {
  const appName = useAppName();
  // An estimated amount is marked with a tilde: 3550 cents becomes “~$35.50”, or “$35.50” from any
  // other source. The switch reuses this text as its accessibility label.
  const label = `Use minimum due (${source === 'estimated' ? '~' : ''}${formatCurrency({ amount })})`;
  // Sends the opposite of the current choice. The row keeps no state of its own, so the switch
  // moves only when a new `isChosen` arrives, and a failed mutation leaves it where it was.
  const toggle = (): void =>
    void setUseMinimumDue({ subscriptionNodeId: subscriptionId, useMinimumDue: !isChosen }).catch(
      handleMutationError,
    );
  return (
    <ContentRow
      label={{ text: label, numberOfLines: 2 }}
      logoWidth="large"
      logo={<Switch isToggled={isChosen} accessibilityLabel={label} onToggle={toggle} />}
      indicator={{
        name: 'info',
        color: 'qz-color-icon-subtle',
        accessibilityLabel: 'About minimum due',
        onPress: () =>
          explain(
            'Use minimum due?',
            'Turn on minimum due to see what’s safe to spend if you pay just the minimum amount required by your credit card.',
            `If your bank doesn’t provide ${appName} the minimum due, we estimate it to 15% of your balance.`,
          ),
      }}
    />
  );
}
