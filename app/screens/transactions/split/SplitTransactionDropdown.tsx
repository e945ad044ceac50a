/*
 * Shows the current split method as a chip and lets the user pick another one in a select modal.
 * The choice is only reported to the parent, which holds the method and passes it back as a prop.
 */
import { Keyboard } from 'react-native';
import { Chip, Row, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import { SPLIT_METHODS } from './SPLIT_METHODS';

const TITLE = 'Split this transaction';

const OPTIONS = SPLIT_METHODS.map(({ value, label }) => ({ value, label }));

export function SplitTransactionDropdown({
  splitMethod,
  onChange,
}: {
  splitMethod: SplitStatus;
  onChange: (method: SplitStatus) => void;
}) {
  // Undefined if no option matches, which leaves the chip without a label.
  const selected = OPTIONS.find(({ value }) => value === splitMethod);
  const open = (): void => {
    Keyboard.dismiss();
    void openModal(Route.AppModal_Select, {
      title: TITLE,
      options: OPTIONS,
      selected,
      // An empty value is dropped, but a value equal to the current method is still passed on.
      onChange: (value) => value && onChange(value as SplitStatus),
    });
  };
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      gap={1}
      ph={2.5}
      pv={1.5}
      bt={1}
      bb={1}
      borderColor="qz-color-border-default"
    >
      <Text.LabelSmall flex={1}>{TITLE}</Text.LabelSmall>
      <Chip
        label={selected?.label}
        iconRight="chevronDown"
        accessibilityHint="Changes how the amount is split"
        onPress={open}
      />
    </Row>
  );
}
