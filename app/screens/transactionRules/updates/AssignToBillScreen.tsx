/*
 * Lets the user pick the recurring bill that a rule assigns its transactions to. The choice is
 * held locally and reaches the shared rule when "Done" is pressed, which needs a chosen bill.
 */
import { useState } from 'react';
import { ContentRowSelectable, ServiceLogo, Text } from '~/component-library';
import { useSubscriptions } from '~/components/recurring/useSubscriptions';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from '../filters/FilterEditor';
import { UpdateFrame } from './UpdateFrame';

export function AssignToBillScreen({ onDone }: EditorProps) {
  const { updates, setAssignToBillUpdate } = useTransactionRulesState();
  const [chosen, setChosen] = useState(updates.subscription);
  const { fetching, subscriptions } = useSubscriptions();
  // Inactive bills are hidden, except the one the rule already uses, so that the user can see the
  // current value. The test uses the saved bill and not `chosen`, so that row stays in the list
  // after another bill is picked.
  const bills = subscriptions.filter(({ id, active }) => active || id === updates.subscription?.id);
  return (
    <UpdateFrame
      isLoading={fetching}
      isDoneDisabled={!chosen}
      saveChoice={() => setAssignToBillUpdate(chosen)}
      onDone={onDone}
    >
      {bills.length === 0 && (
        <Text.ParagraphLarge p={4} align="center" color="qz-color-text-subtle">
          No active recurring bills/subscriptions
        </Text.ParagraphLarge>
      )}
      {bills.map((bill) => {
        const { id, custom_name, service, colors } = bill;
        const name = getSubscriptionName(bill);
        return (
          <ContentRowSelectable
            key={id}
            input="radio"
            label={name}
            logo={
              <ServiceLogo subscription={bill} isInactive={!bill.active} accessibilityLabel="" />
            }
            border
            formProps={{
              selected: id === chosen?.id,
              // Keeps just the fields listed here, plus the computed display name. `active` is
              // dropped, so it does not become part of the rule.
              onPress: () => setChosen({ id, name, custom_name, service, colors }),
            }}
          />
        );
      })}
    </UpdateFrame>
  );
}
