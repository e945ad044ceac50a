/*
 * Holds the draft of a balance alert while the user edits it. Each row opens a picker and passes
 * it a state setter, so a choice made there changes this form directly. Nothing is sent until the
 * user presses the save button, which hands the whole draft to `handleSave`.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  Card,
  ContentRowSelectable,
  InstitutionLogo,
  SafeAreaBox,
  ScrollBox,
  Text,
} from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { BalanceAlertOpeners } from './BalanceAlertOpeners';
import type { BalanceAlertValues } from './BalanceAlertValues';
import { describeAccount } from './describeAccount';
import { FormCard } from './FormCard';

interface Props extends BalanceAlertValues, BalanceAlertOpeners {
  /**
   * Disables the save button while true, so a second press can't send the draft twice.
   */
  saving: boolean;
  /**
   * The form ignores the result and never closes itself, so the implementation has to handle both
   * success and failure.
   */
  handleSave: (values: BalanceAlertValues) => unknown;
}

/** The form of a balance alert. It keeps the user’s values if a request fails. */
export function BalanceAlertMain(props: Props) {
  // The props only seed the four states. A later change of the props doesn't reach a mounted form,
  // so the user's choices outlast a render with new props.
  const [account, setAccount] = useState(props.account);
  const [direction, setDirection] = useState(props.direction);
  const [amount, setAmount] = useState(props.amount);
  const [active, setActive] = useState(props.active);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-subtle">
      <ScrollBox flex={1} contentContainerStyle={CONTENT}>
        <Text.HeadingRegular accessibilityRole="header" accessibilityLabel="Get alerted when">
          Get alerted when...
        </Text.HeadingRegular>
        <FormCard
          logo={
            <InstitutionLogo institution={account.institution} size={36} accessibilityLabel="" />
          }
          label={account.institution?.name ?? ''}
          description={describeAccount(account)}
          onPress={() => props.navigateToBalanceAlertSelectAccount({ setAccount })}
        />
        <FormCard
          label={`goes ${direction}`}
          onPress={() => props.navigateToBalanceAlertChooseDirection({ setDirection })}
        />
        <FormCard
          label={formatCurrency({ amount })}
          onPress={() => props.navigateToBalanceAlertEnterAmount({ amount, setAmount })}
        />
        <Box flex={1} />
        <Card>
          <ContentRowSelectable
            input="switch"
            label="Active"
            formProps={{
              selected: active,
              onToggle: setActive,
              accessibilityLabel: 'Active',
              accessibilityHint: 'Toggle to activate or deactivate the alert.',
            }}
          />
        </Card>
        <Button
          label="Save alert"
          width="full-width"
          isDisabled={props.saving}
          onPress={() => void props.handleSave({ account, direction, amount, active })}
        />
      </ScrollBox>
    </SafeAreaBox>
  );
}

/**
 * `flexGrow` makes the content at least as tall as the scroll area. The empty flexible box can
 * then push the switch and the button to the bottom.
 */
const CONTENT = { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 };
